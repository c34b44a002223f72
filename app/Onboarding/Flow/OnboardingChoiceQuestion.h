#pragma once

#include "Models/User/OnboardingItems.h"

#include <QQmlEngine>

// A question that is answered by choosing from a list.
struct OnboardingChoiceQuestion
{
    Q_GADGET
    QML_VALUE_TYPE(onboardingChoiceQuestion)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString subtitle MEMBER subtitle)
    Q_PROPERTY(QString emptySelectionTitle MEMBER emptySelectionTitle)
    Q_PROPERTY(bool isMultiSelect MEMBER isMultiSelect)
    Q_PROPERTY(bool isContinueButtonFullWidth MEMBER isContinueButtonFullWidth)
    Q_PROPERTY(QList<OnboardingChoiceItem> items MEMBER items)
    Q_PROPERTY(QList<int> selection MEMBER selection)

public:
    QString title = {};
    QString subtitle = {};
    QString emptySelectionTitle = {}; // what the button says while nothing is chosen; without it, it waits
    bool isMultiSelect = false;
    bool isContinueButtonFullWidth = true;
    QList<OnboardingChoiceItem> items = {};
    QList<int> selection = {}; // at the start

    bool operator==(const OnboardingChoiceQuestion &) const = default;
};
