#include "AddFoodMethod.h"

#include <array>

namespace AddFoodMethod {

namespace {

constexpr std::array<const char *, 4> texts = {"takePhoto", "searchFood", "describeFood", "scanBarcode"};

} // namespace

QString rawValue(Method method)
{
    return QString::fromLatin1(texts.at(method));
}

std::optional<Method> fromRawValue(const QString &text)
{
    for (size_t i = 0; i < texts.size(); ++i) {
        if (text == QLatin1String(texts[i]))
            return Method(i);
    }
    return std::nullopt;
}

QString reportedName(Method method)
{
    constexpr std::array<const char *, 4> names = {"take photo", "search food", "describe food",
                                                   "scan barcode"};
    return QString::fromLatin1(names.at(method));
}

} // namespace AddFoodMethod
