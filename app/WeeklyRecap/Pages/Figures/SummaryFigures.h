#pragma once

#include "WeeklyRecap/Sound/Feel.h"

#include <QtQml/qqmlregistration.h>

// A food that the mentor speaks of.
struct KoviFood
{
    Q_GADGET
    QML_VALUE_TYPE(koviFood)
    Q_PROPERTY(QString emoji MEMBER emoji)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString times MEMBER times)
    Q_PROPERTY(QString share MEMBER share)
public:
    QString emoji;
    QString name;
    QString times;
    QString share;

    bool operator==(const KoviFood &) const = default;
};

struct KoviCard
{
    Q_GADGET
    QML_VALUE_TYPE(koviCard)
    Q_PROPERTY(QString kind MEMBER kind)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString body MEMBER body)
    Q_PROPERTY(QList<KoviFood> foods MEMBER foods)
public:
    QString kind; // "habits", "foods", "plan", "swaps"
    QString title;
    QString body;
    QList<KoviFood> foods;

    bool operator==(const KoviCard &) const = default;
};

struct KoviFigures
{
    Q_GADGET
    QML_VALUE_TYPE(koviFigures)
    Q_PROPERTY(QString headline MEMBER headline)
    Q_PROPERTY(QList<KoviCard> cards MEMBER cards)
public:
    QString headline;
    QList<KoviCard> cards;

    Q_INVOKABLE void enter() const;
};

// Something for next week that can be picked.
struct RecapPick
{
    Q_GADGET
    QML_VALUE_TYPE(recapPick)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString detail MEMBER detail)
    Q_PROPERTY(QString kind MEMBER kind)
public:
    QString title;
    QString detail;
    QString kind = {}; // of a recommendation: "why", "swaps", "plan"

    bool operator==(const RecapPick &) const = default;
};

struct SummaryTile
{
    Q_GADGET
    QML_VALUE_TYPE(summaryTile)
    Q_PROPERTY(double value MEMBER value)
    Q_PROPERTY(bool isChange MEMBER isChange)
    Q_PROPERTY(QString text MEMBER text)
    Q_PROPERTY(QString label MEMBER label)
public:
    double value = 0;
    bool isChange = false; // with one decimal and its sign
    QString text = {};     // in place of a value that counts up
    QString label = {};

    bool operator==(const SummaryTile &) const = default;
};

struct SummaryFigures
{
    Q_GADGET
    QML_VALUE_TYPE(summaryFigures)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString subtitle MEMBER subtitle)
    Q_PROPERTY(QList<SummaryTile> tiles MEMBER tiles)
    Q_PROPERTY(QString lastFocus MEMBER lastFocus)
    Q_PROPERTY(QString focusTitle MEMBER focusTitle)
    Q_PROPERTY(QList<RecapPick> focus MEMBER focus)
    Q_PROPERTY(QList<RecapPick> recos MEMBER recos)
    Q_PROPERTY(QList<RecapPick> tips MEMBER tips)
    Q_PROPERTY(bool isGreat MEMBER isGreat)
public:
    QString title;
    QString subtitle;
    QList<SummaryTile> tiles;
    QString lastFocus; // what became of last week's; may be empty
    QString focusTitle;
    QList<RecapPick> focus;
    QList<RecapPick> recos;
    QList<RecapPick> tips; // of a week with one or two days
    bool isGreat = false;

    Q_INVOKABLE void enter(bool celebrates) const;
};
