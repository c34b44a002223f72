#pragma once

#include <QColor>
#include <QStandardItemModel>
#include <QUuid>
#include <QtQml/qqmlregistration.h>

// Short messages for a developer, the oldest first. Each goes by itself after a while.
class EventConsoleManager : public QStandardItemModel
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool isEnabled MEMBER isEnabled)

public:
    struct Event
    {
        QString message;
        QColor color;
        QString id = QUuid::createUuid().toString();
    };

    explicit EventConsoleManager(QObject *parent = nullptr);

    bool isEnabled = true;
    std::chrono::milliseconds eventDuration{5000};

    // An event that is shown already isn't shown twice. `force` shows it also when the console is off.
    void add(const Event &event, bool force = false);
    Q_INVOKABLE void add(const QString &message, const QColor &color) { add(Event{message, color}); }
};
