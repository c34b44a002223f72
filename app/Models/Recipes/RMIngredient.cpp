#include "RMIngredient.h"

#include <QCoreApplication>
#include <algorithm>

namespace {

// Codes that are not known count as 0 does.
bool isOneOf(int portioning, std::initializer_list<int> codes)
{
    constexpr int last = 18;
    return portioning < 0 || portioning > last ||
           std::find(codes.begin(), codes.end(), portioning) != codes.end();
}

QString withArticle(const QString &code, const char *suffix, const QList<RMLocalizedString> &names)
{
    const QByteArray key = "Meals.instructions.articles." + code.toUtf8() + suffix;
    const QString article = qtTrId(key.constData());
    // A key without a text answers itself.
    const bool isKnown = !code.isEmpty() && article != QString::fromUtf8(key);
    return (isKnown ? article : QString()) + RMLocalizedString::preferredName(names).toLower();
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

bool RMIngredient::hasSingularArticle() const
{
    return isOneOf(portioning, {0, 1, 3, 16, 17, 18});
}

QString RMIngredient::articledName(bool singular) const
{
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
