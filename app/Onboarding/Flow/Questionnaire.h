#pragma once

#include "OnboardingCoordinatorViewModel.h"

// What somebody chose from a list, in the order of the list.
struct ChosenAnswers
{
    QList<int> places;
    QStringList reported;
    QStringList stored;
};

// A row of the questionnaire.
//
// A new question is a row, its name among the pages of OnboardingCoordinatorViewModel, and its texts:
// "onboarding.<question>.title" and "onboarding.<question>.<answer>", with tools/texts. Its event, if it has
// one, stands in Events.def.
struct QuestionnairePage
{
    using Run = OnboardingCoordinatorViewModel;

    Run::Page page;
    // What is answered by choosing from a list. Without it, the page has a screen of its own, and answers
    // there.
    OnboardingQuestion question = {};
    bool isMultiSelect = false;
    bool isContinueButtonFullWidth = true;
    // What outlives the questionnaire.
    DatabaseResult<> (*store)(Run &run, const ChosenAnswers &chosen) = nullptr;
    // Whom it does not concern.
    bool (*isSkipped)(const OnboardingDraft &draft) = nullptr;
    // Once it is passed.
    void (*report)(const OnboardingDraft &draft, const ChosenAnswers &chosen) = nullptr;
    QList<int> testAnswer = {0};

    bool isChoice() const { return !question.answers.isEmpty(); }
    ChosenAnswers chosen(const QList<int> &places) const;

    // The first start, from its first page to its last.
    static const QList<QuestionnairePage> &all();
    static const QuestionnairePage &of(Run::Page page);
};
