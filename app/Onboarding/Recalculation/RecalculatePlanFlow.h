#pragma once

#include "RecalculatePlanSnapshot.h"

#include "Onboarding/Flow/OnboardingCoordinatorViewModel.h"

// The questionnaire once more, to make the plan anew. Whatever ends it before the last page, the profile is
// then as it was.
class RecalculatePlanFlow : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(OnboardingCoordinatorViewModel *questionnaire READ questionnaire CONSTANT)

public:
    explicit RecalculatePlanFlow(QObject *parent = nullptr);
    ~RecalculatePlanFlow() override;

    OnboardingCoordinatorViewModel *questionnaire() { return &m_questionnaire; }

    Q_INVOKABLE void cancel();

Q_SIGNALS:
    void ended();

private:
    bool finish();

    // Taken before the first page is made.
    const RecalculatePlanSnapshot m_snapshot;
    OnboardingCoordinatorViewModel m_questionnaire;
    bool m_hasEnded = false;
};
