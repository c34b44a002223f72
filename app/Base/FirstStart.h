#pragma once

#include "Onboarding/Flow/OnboardingCoordinatorViewModel.h"

// The questionnaire over the tabs, from the first start until a profile is finished. A profile counts as
// finished from the moment at which its registration date is stored, whatever else there is.
class FirstStart : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("The program makes it.")
    Q_PROPERTY(bool isOpen READ isOpen NOTIFY isOpenChanged)
    Q_PROPERTY(OnboardingCoordinatorViewModel *questionnaire READ questionnaire CONSTANT)
    // What somebody answered on the web is on its way.
    Q_PROPERTY(bool isPreparing READ isPreparing NOTIFY isPreparingChanged)

public:
    explicit FirstStart(QObject *parent = nullptr);

    bool isOpen() const { return m_isOpen; }
    bool isPreparing() const { return m_isPreparing; }
    // One run for as long as the program runs: a window that is drawn anew forgets no answer. None for
    // somebody who has a profile.
    OnboardingCoordinatorViewModel *questionnaire() { return m_questionnaire.get(); }

Q_SIGNALS:
    void isOpenChanged();
    void isPreparingChanged();

private:
    bool finish();
    void takeAnswersFromWeb();
    void setPreparing(bool preparing);

    std::unique_ptr<OnboardingCoordinatorViewModel> m_questionnaire;
    bool m_isOpen = false;
    bool m_isPreparing = false;
};
