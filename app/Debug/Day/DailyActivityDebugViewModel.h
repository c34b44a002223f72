#pragma once

#include "DailyActivityBurnedFetcher.h"
#include "DebugCard.h"

#include <QQmlEngine>

// Explains, step by step, how home comes to the figures of the day on screen.
class DailyActivityDebugViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString title READ title CONSTANT)
    Q_PROPERTY(QString eaten READ eaten CONSTANT)
    Q_PROPERTY(QString burned READ burned NOTIFY burnedChanged)
    Q_PROPERTY(QString remaining READ remaining CONSTANT)
    Q_PROPERTY(QList<DebugCard> cards READ cards NOTIFY burnedChanged)

public:
    explicit DailyActivityDebugViewModel(QObject *parent = nullptr);

    QString title() const;
    QString eaten() const;
    QString burned() const;
    QString remaining() const;
    QList<DebugCard> cards() const;

    // Each time the screen comes into view.
    Q_INVOKABLE void fetch();

Q_SIGNALS:
    void burnedChanged();

private:
    DebugCard attributesCard() const;
    DebugCard formulaCard() const;
    DebugCard burnedCard() const;
    DebugCard eatenCard() const;
    DebugCard needsCard() const;
    DebugCard totalsCard() const;

    const DailyActivityDebugSnapshot m_day = DailyActivityDebugSnapshot::current();
    DailyActivityBurnedFetcher m_burned;
};
