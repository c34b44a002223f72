/*
 * Turns a pending question of the local health store into rows for a sheet and sends the user's
 * answer back. takeQuestion() copies the question, items() lists that copy, setAllowed() collects
 * refusals, and allow() subtracts them from what was asked. Whether a question is open is read
 * from the store itself, so isAsked() can turn false while the rows stay in place.
 */
#include "HealthQuestionViewModel.h"

#include "system/Health/LocalHealthStore.h"

#include <algorithm>

namespace {

// A value outside the listed kinds gets an empty name.
QString nameOf(HealthDataKind kind)
{
    switch (kind) {
    case HealthDataKind::dateOfBirth:
        return qtTrId("health.kind.dateOfBirth");
    case HealthDataKind::biologicalSex:
        return qtTrId("health.kind.biologicalSex");
    case HealthDataKind::bodyMassIndex:
        return qtTrId("health.kind.bodyMassIndex");
    case HealthDataKind::height:
        return qtTrId("health.kind.height");
    case HealthDataKind::bodyMass:
        return qtTrId("health.kind.bodyMass");
    case HealthDataKind::activeEnergy:
        return qtTrId("health.kind.activeEnergy");
    case HealthDataKind::dietaryWater:
        return qtTrId("health.kind.dietaryWater");
    case HealthDataKind::stepCount:
        return qtTrId("health.kind.stepCount");
    case HealthDataKind::walkingDistance:
        return qtTrId("health.kind.walkingDistance");
    case HealthDataKind::heartRate:
        return qtTrId("health.kind.heartRate");
    case HealthDataKind::workout:
        return qtTrId("health.kind.workout");
    }
    return {};
}

} // namespace

HealthQuestionViewModel::HealthQuestionViewModel(QObject *parent)
    : QObject(parent), m_store(qobject_cast<LocalHealthStore *>(&HealthStore::shared()))
{
    // The cast gives null when the shared store is of another class; isAsked() then stays false
    // and items() stays empty.
    if (!m_store)
        return;
    connect(m_store, &LocalHealthStore::questionChanged, this, &HealthQuestionViewModel::takeQuestion);
    // A question may have been open before the connection was made, and no signal would announce
    // it.
    takeQuestion();
}

void HealthQuestionViewModel::takeQuestion()
{
    // The sheet shows the question while it leaves.
    if (m_store->question()) {
        m_asked = *m_store->question();
        // Refusals belong to one question; kept, they would switch off kinds in the next one.
        m_refused.clear();
    }
    Q_EMIT questionChanged();
}

bool HealthQuestionViewModel::isAsked() const
{
    return m_store && m_store->question();
}

QList<HealthQuestionItem> HealthQuestionViewModel::items() const
{
    const QSet<HealthDataKind> all = m_asked.read | m_asked.share;
    QList<HealthDataKind> kinds(all.begin(), all.end());
    // QSet has no defined order, so sorting by enum value keeps the rows in the same places at
    // each read.
    std::sort(kinds.begin(), kinds.end());
    QList<HealthQuestionItem> items;
    for (const HealthDataKind kind : kinds) {
        const QString use = !m_asked.share.contains(kind)  ? qtTrId("health.use.read")
                            : !m_asked.read.contains(kind) ? qtTrId("health.use.add")
                                                           : qtTrId("health.use.both");
        items.append({int(kind), nameOf(kind), use});
    }
    return items;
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
    // A refused kind drops out of both sets: with height and stepCount to read, and stepCount
    // refused, only height is granted. Needs m_store, which is set whenever isAsked() is true.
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
