/*
 * Puts the local store's question before the user and carries the answer back. The question is
 * copied into m_asked, from which the items and the answer are made, while isAsked() follows the
 * store itself. Without a local store nothing is connected and isAsked() stays false.
 */
#include "HealthQuestionViewModel.h"

#include "system/Health/LocalHealthStore.h"

HealthQuestionViewModel::HealthQuestionViewModel(QObject *parent)
    : QObject(parent), m_store(qobject_cast<LocalHealthStore *>(&HealthStore::shared()))
{
    if (!m_store)
        return;
    connect(m_store, &LocalHealthStore::questionChanged, this, &HealthQuestionViewModel::takeQuestion);
    takeQuestion();
}

void HealthQuestionViewModel::takeQuestion()
{
    // The sheet shows the question while it leaves.
    if (m_store->question()) {
        m_asked = *m_store->question();
        // Refusals belong to one question; the next starts with everything allowed.
        m_refused.clear();
    }
    Q_EMIT questionChanged();
}

bool HealthQuestionViewModel::isAsked() const
{
    return m_store && m_store->question();
}

QList<HealthItem> HealthQuestionViewModel::items() const
{
    return HealthItem::of(m_asked);
}

void HealthQuestionViewModel::setAllowed(int kind, bool allowed)
{
    if (allowed)
        m_refused.remove(HealthDataKind(kind));
    else
        m_refused.insert(HealthDataKind(kind));
}

void HealthQuestionViewModel::allow()
{
    // Refusals are kept by kind alone, so switching off a kind that is both shared and read
    // removes it from both sets.
    m_store->answer({m_asked.share - m_refused, m_asked.read - m_refused});
}

void HealthQuestionViewModel::deny()
{
    m_store->answer({});
}

void HealthQuestionViewModel::dismiss()
{
    m_store->dismissQuestion();
}
