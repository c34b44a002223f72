/*
 * Words an ingredient for use inside a sentence and reads its portioning code. The public name
 * methods choose singular or plural, and withArticle() joins a translated article to the name in
 * the user's language. Boosters are read and written as JSON beside that.
 */
#include "RMIngredient.h"

#include "TovuUtils/UserLocale.h"

#include <QCoreApplication>
#include <algorithm>

namespace {

// Codes that are not known count as 0 does.
bool isOneOf(int portioning, std::initializer_list<int> codes)
{
    constexpr int last = 18;
    // Each list passed in this file holds 0, which is why an unknown code such as 19 may simply
    // answer true.
    return portioning < 0 || portioning > last ||
           std::find(codes.begin(), codes.end(), portioning) != codes.end();
}

// As it stands within a sentence: "flour", but "Greek yogurt".
QString withinSentence(const QString &name)
{
    static const QStringList properNames{QStringLiteral("Greek"), QStringLiteral("Parmesan"),
                                         QStringLiteral("Comté")};
    // In French all of them are common nouns.
    const bool isProper = UserLocale::language() != QLatin1String("fr") &&
                          properNames.contains(name.section(QLatin1Char(' '), 0, 0));
    // Only the first letter changes, and an empty name stays empty.
    return isProper ? name : name.left(1).toLower() + name.mid(1);
}

// The code "feminine" with the suffix ".of" asks for "Meals.instructions.articles.feminine.of". No
// blank is added before the name, so the translated article must bring its own where it needs one;
// "d'" needs none.
QString withArticle(const QString &code, const char *suffix, const QList<RMLocalizedString> &names)
{
    const QByteArray key = "Meals.instructions.articles." + code.toUtf8() + suffix;
    const QString article = qtTrId(key.constData());
    // A key without a text answers itself.
    const bool isKnown = !code.isEmpty() && article != QString::fromUtf8(key);
    return (isKnown ? article : QString()) + withinSentence(RMLocalizedString::preferredName(names));
}

} // namespace

void readJson(const JsonNode &node, RMFoodBooster &booster)
{
    booster.id = node.required<int>("id");
    booster.names = node.required<QList<RMLocalizedString>>("names");
}

QJsonValue toJson(const RMFoodBooster &booster)
{
    return QJsonObject{{QStringLiteral("id"), booster.id}, {QStringLiteral("names"), toJson(booster.names)}};
}

bool RMIngredient::isVolume() const
{
    return isOneOf(portioning, {0, 4, 7});
}

bool RMIngredient::isEggs() const
{
    constexpr int eggs = 5;
    // Compared directly, so an unknown code is never eggs, though it does count as a volume.
    return portioning == eggs;
}

bool RMIngredient::hasSingularArticle() const
{
    return isOneOf(portioning, {0, 1, 3, 16, 17, 18});
}

QString RMIngredient::articledName(bool singular) const
{
    // The flag picks article and names together, so that both agree in number.
    return singular ? withArticle(instructionArticleFrenchSingular, "", names)
                    : withArticle(instructionArticleFrenchPlural, "", pluralNames);
}

QString RMIngredient::ofArticledName(bool singular) const
{
    return singular ? withArticle(instructionArticleFrenchSingular, ".of", names)
                    : withArticle(instructionArticleFrenchPlural, ".of", pluralNames);
}

QString RMIngredient::groceryImageName() const
{
    return QStringLiteral("ingredients/%1.grocery.jpg").arg(id);
}
