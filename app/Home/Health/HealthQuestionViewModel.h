#pragma once

#include "system/Health/HealthStore.h"

#include <QQmlEngine>

class LocalHealthStore;

// A kind of health data that the application asks for, and what for.
struct HealthQuestionItem
{
    Q_GADGET
    QML_VALUE_TYPE(healthQuestionItem)
    Q_PROPERTY(int kind MEMBER kind)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString use MEMBER use)

public:
    int kind = 0;
    QString name;
    QString use;

    bool operator==(const HealthQuestionItem &) const = default;
};

// The question of the local health store, and the user's answer to it. Everything is allowed until the user
// switches it off; nothing is shared before the answer.
class HealthQuestionViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool isAsked READ isAsked NOTIFY questionChanged)
    Q_PROPERTY(QList<HealthQuestionItem> items READ items NOTIFY questionChanged)

public:
    explicit HealthQuestionViewModel(QObject *parent = nullptr);

    bool isAsked() const;
    QList<HealthQuestionItem> items() const;

    Q_INVOKABLE void setAllowed(int kind, bool allowed);
    Q_INVOKABLE void allow();
    Q_INVOKABLE void deny();
    Q_INVOKABLE void dismiss();

Q_SIGNALS:
    void questionChanged();

private:
    void takeQuestion();

    LocalHealthStore *m_store; // none where the device has a store of its own
    HealthAccess m_asked;
    QSet<HealthDataKind> m_refused;
};
