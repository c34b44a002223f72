#pragma once

#include <QList>
#include <QString>
#include <QUrl>
#include <optional>

// The mentor's report on a week.
namespace WeeklyRecap {

// A picture of the application by its name, or one from an address.
struct RecapImage
{
    QString asset;
    QUrl url;

    bool operator==(const RecapImage &) const = default;
};

struct AIFood
{
    QString emoji;
    QString name;
    double share = 0; // of the week's energy: 0.11 is 11 %
    int times = 0;

    bool operator==(const AIFood &) const = default;
};

struct AISwap
{
    QString fromEmoji;
    QString from;
    int fromKcal = 0;
    QString toEmoji;
    QString to;
    int toKcal = 0;
    QString gain;

    bool operator==(const AISwap &) const = default;
};

struct AIPlanRow
{
    QString when; // "Mon → Fri · Breakfast"
    QString title;
    QString detail;
    RecapImage image;

    bool operator==(const AIPlanRow &) const = default;
};

struct KoviPlusContent
{
    struct BestFood
    {
        QString emoji;
        QString name;
        QString note;
    };

    QString headline;
    QString whyTitle;
    QString whyBody; // bold between pairs of asterisks
    QList<QString> evidence;
    QString whyAction;
    QString foodsTitle;
    QList<AIFood> foods;
    BestFood bestFood;
    std::optional<QString> foodsNote = {};
    QString swapsTitle;
    QList<AISwap> swaps;
    std::optional<QString> swapsNote = {};
    QString planTitle;
    QList<AIPlanRow> plan;
    QString planNote;
};

struct KoviPlusReport
{
    KoviPlusContent standard;
    // Instead, when little was logged and the user says that this was all.
    std::optional<KoviPlusContent> whenIntakeConfirmed;
};

// Whom the report was written for.
struct KoviProfile
{
    QString goal;
    QString diet;
    QString avoid;
    QString cooking;
    QString eatingOut;
    QString note;
};

} // namespace WeeklyRecap
