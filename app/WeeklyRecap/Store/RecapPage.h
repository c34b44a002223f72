#pragma once

#include "WeeklyRecap/Week/Choices.h"

#include <QtQml/qqmlregistration.h>

// A page of a recap; its kind is its name, and none comes twice.
struct RecapPage
{
    Q_GADGET
    QML_VALUE_TYPE(recapPage)
    Q_PROPERTY(QString kind MEMBER id)
public:
    QString id;

    RecapPage() = default;
    explicit RecapPage(WeeklyRecap::ScreenKind kind) : id(rawText(kind)) {}

    bool operator==(const RecapPage &) const = default;
};

// What the user decided in the recap so far.
struct RecapChoices
{
    Q_GADGET
    QML_VALUE_TYPE(recapChoices)
    Q_PROPERTY(bool isAnswered MEMBER isAnswered)
    Q_PROPERTY(bool ateEverything MEMBER ateEverything)
    Q_PROPERTY(bool asksAboutWeight MEMBER asksAboutWeight)
    Q_PROPERTY(bool hasWeight MEMBER hasWeight)
    Q_PROPERTY(QList<int> focus MEMBER focus)
    Q_PROPERTY(QList<int> recos MEMBER recos)
    Q_PROPERTY(bool added MEMBER added)
    Q_PROPERTY(bool isReplay MEMBER isReplay)
public:
    bool isAnswered = false; // the question about low intake, or it was passed by
    bool ateEverything = false;
    bool asksAboutWeight = false; // whether the user means it
    bool hasWeight = false;       // there is one to log
    QList<int> focus;             // places that are picked
    QList<int> recos;
    bool added = false;
    bool isReplay = false;

    bool operator==(const RecapChoices &) const = default;
};

// Something the user took into the week, as home shows it.
struct FocusRow
{
    Q_GADGET
    QML_VALUE_TYPE(focusRow)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(bool isDone MEMBER isDone)
    Q_PROPERTY(bool hasReminder MEMBER hasReminder)
    Q_PROPERTY(bool canRemind MEMBER canRemind)
public:
    QString title;
    bool isDone = false;
    bool hasReminder = false;
    bool canRemind = false; // there is an evening left before the next recap

    bool operator==(const FocusRow &) const = default;
};
