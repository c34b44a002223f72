#pragma once

#include <cstddef>
#include <string_view>

// Whether an enum has a case with this value: compilers write any other as a cast.
template<auto value>
constexpr bool isCase()
{
    return std::string_view(__PRETTY_FUNCTION__).find("= (") == std::string_view::npos;
}

// The number of cases of an enum that counts them from 0 on. A table with a line for each says so to the
// compiler:
//
//     static_assert(std::size(looks) == caseCount<TrendMetric>());
template<class Enum, size_t known = 0>
constexpr size_t caseCount()
{
    if constexpr (isCase<Enum(known)>())
        return caseCount<Enum, known + 1>();
    else
        return known;
}
