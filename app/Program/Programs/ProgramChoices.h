#pragma once

#include "ProgramCard.h"

#include "Views/Recipes/RecipeCard.h"

// All programs, and the way to begin one.
class ProgramChoices : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QList<ProgramCard> programs READ programs CONSTANT)
    Q_PROPERTY(int current READ current NOTIFY currentChanged) // 0 while none was chosen

public:
    explicit ProgramChoices(QObject *parent = nullptr);

    static QList<ProgramCard> programs();
    static int current();

    // Some of the recipes that suit the user, in another order each time.
    Q_INVOKABLE static QList<RecipeCard> previews();
    // False when it could not be stored.
    Q_INVOKABLE static bool start(int program);

Q_SIGNALS:
    void currentChanged();
};
