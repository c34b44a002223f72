/*
 * Offers the followed program and its days to QML; a private load fills both, and one signal
 * covers the card and the day names.
 */
#pragma once

#include "PlannedMeal.h"
#include "Program/Programs/ProgramCard.h"

#include "Views/Rows.h"

// The program that the user follows, and the meals of the next seven days.
class ProgramViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ProgramCard program READ program NOTIFY changed)
    Q_PROPERTY(RowsModel *days READ days CONSTANT)
    Q_PROPERTY(QStringList weekdays READ weekdays NOTIFY changed) // "Wed"
    Q_PROPERTY(QStringList spokenDays READ spokenDays NOTIFY changed)

public:
    explicit ProgramViewModel(QObject *parent = nullptr);

    ProgramCard program() const { return m_program; }
    // The model lives as long as this object and stays the same one; only its rows are replaced.
    RowsModel *days() { return &m_days; }
    QStringList weekdays() const;
    QStringList spokenDays() const;

Q_SIGNALS:
    void changed();

private:
    void load();

    ProgramCard m_program;
    Rows<PlannedDay> m_days{"day"};
};
