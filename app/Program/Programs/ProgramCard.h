/*
 * Gathers the texts and the picture of a program into a value for QML, compared field by field.
 */
#pragma once

#include "Models/User/FoodProgram.h"

#include <QQmlEngine>

// What a tile tells of a program.
struct ProgramCard
{
    Q_GADGET
    QML_VALUE_TYPE(programCard)
    Q_PROPERTY(int id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString subtitle MEMBER subtitle)
    Q_PROPERTY(QString description MEMBER description)
    Q_PROPERTY(QString image MEMBER image)

public:
    int id = 0; // of a FoodProgram
    QString name;
    QString subtitle;
    QString description;
    QString image;

    ProgramCard() = default;
    // The member image hides the function of that name, so the call needs the leading colons;
    // without them it would name the member itself.
    explicit ProgramCard(FoodProgram program)
        : id(int(program)), name(localizedName(program)), subtitle(localizedSubtitle(program)),
          description(localizedDescription(program)), image(::image(program))
    {
    }

    bool operator==(const ProgramCard &) const = default;
};
