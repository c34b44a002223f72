/*
 * Gives each way to add food its texts, with the enum value as the index.
 */
#include "AddFoodMethod.h"

#include <array>

namespace AddFoodMethod {

QString rawValue(Method method)
{
    // The order must match that of Method, here and in the names below.
    constexpr std::array<const char *, 4> texts = {"takePhoto", "searchFood", "describeFood", "scanBarcode"};
    return QString::fromLatin1(texts.at(method));
}

QString reportedName(Method method)
{
    constexpr std::array<const char *, 4> names = {"take photo", "search food", "describe food",
                                                   "scan barcode"};
    return QString::fromLatin1(names.at(method));
}

} // namespace AddFoodMethod
