#pragma once

#include "Views/Health/HealthItem.h"

class LocalHealthStore;

// The question of the local health store, and the user's answer to it. Everything is allowed until the user
// switches it off; nothing is shared before the answer.
class HealthQuestionViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool isAsked READ isAsked NOTIFY questionChanged)
    Q_PROPERTY(QList<HealthItem> items READ items NOTIFY questionChanged)

public:
    explicit HealthQuestionViewModel(QObject *parent = nullptr);

    bool isAsked() const;
    QList<HealthItem> items() const;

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
