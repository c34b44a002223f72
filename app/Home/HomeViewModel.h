#pragma once

#include <QDate>
#include <QObject>
#include <QQmlEngine>

class HealthKitManager;

// Which day home shows, and the way to another one. The day itself belongs to the health bridge.
class HomeViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QDate day READ day NOTIFY dayChanged)
    Q_PROPERTY(QString dateTitle READ dateTitle NOTIFY dayChanged)
    Q_PROPERTY(bool showBackToTodayButton READ showBackToTodayButton NOTIFY dayChanged)

public:
    explicit HomeViewModel(QObject *parent = nullptr);

    QDate day() const;
    QString dateTitle() const;
    bool showBackToTodayButton() const;

    Q_INVOKABLE void backToToday();
    Q_INVOKABLE static void reportOpeningCalendar();

Q_SIGNALS:
    void dayChanged();

private:
    HealthKitManager &m_health;
};
