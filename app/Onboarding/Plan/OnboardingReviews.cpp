/*
 * Picks what the onboarding shows as reviews: those from a JSON file named in the settings, or
 * three translated notes where that yields none. A missing setting, an unreadable file, a failed
 * decoding and a file without anything in the user's language all end in an empty list, so all()
 * needs only one check. The file is read again at each call.
 */
#include "OnboardingReviews.h"

#include "TovuUtils/Format.h"
#include "TovuUtils/Json.h"
#include "TovuUtils/UserLocale.h"
#include "system/Storage/Settings.h"
#include "system/Storage/TabbedFile.h"

#include <QFile>

namespace {

struct Supplied
{
    OnboardingReview review;
    QString language; // none: for everybody
};

void readJson(const JsonNode &node, Supplied &supplied)
{
    // Stars are held between 0 and 5, so 9 becomes 5, and a missing number counts as 0. The last
    // field, the symbol, stays empty.
    supplied.review = {node.required<QString>("title"),
                       node.required<QString>("body"),
                       node.required<QString>("author"),
                       qBound(0, node.optional<int>("stars").value_or(0), 5),
                       {}};
    supplied.language = node.optional<QString>("language").value_or(QString());
}

// In full hundreds, as people say it.
QString knownFoods()
{
    int count = 0;
    for (const QStringList &row : readTabbedFile(QStringLiteral(":/foods/counts.tsv"))) {
        if (row.value(0) == UserLocale::textLanguage())
            count = row.value(1).toInt();
    }
    // Integer division drops the rest: 12,345 becomes 12,300. Fewer than 100, or a language
    // without a row, gives 0.
    return Format::integerText(count / 100 * 100);
}

QList<OnboardingReview> supplied()
{
    const QString path = Settings::shared().configured(QStringLiteral("NOMIVO_REVIEWS"));
    if (path.isEmpty())
        return {};
    QFile file(path);
    if (!file.open(QIODevice::ReadOnly)) {
        qWarning("The reviews can't be read: %ls", qUtf16Printable(file.errorString()));
        return {};
    }
    const auto list = Json::decode<QList<Supplied>>(file.readAll());
    // There is no partial result: when decoding fails, the whole list is dropped.
    if (!list) {
        qWarning("The reviews can't be read: %ls", qUtf16Printable(list.error().text()));
        return {};
    }
    QList<OnboardingReview> reviews;
    for (const Supplied &one : *list) {
        // The match is exact, so a review for "de" is left out where the text language is "de_AT".
        if (one.language.isEmpty() || one.language == UserLocale::textLanguage())
            reviews.append(one.review);
    }
    return reviews;
}

} // namespace

QList<OnboardingReview> OnboardingReviews::all()
{
    const QList<OnboardingReview> reviews = supplied();
    if (!reviews.isEmpty())
        return reviews;
    const auto note = [](const QString &title, const QString &body, const char *symbol) {
        // A note has neither author nor stars and carries a symbol instead.
        return OnboardingReview{title, body, {}, 0, QString::fromLatin1(symbol)};
    };
    return {
        note(qtTrId("onboarding.notes.weight.title"), qtTrId("onboarding.notes.weight.body"),
             "chart.xyaxis.line"),
        note(qtTrId("onboarding.notes.foods.title"), qtTrId("onboarding.notes.foods.body").arg(knownFoods()),
             "magnifyingglass"),
        note(qtTrId("onboarding.notes.records.title"), qtTrId("onboarding.notes.records.body"), "lock.fill")};
}
