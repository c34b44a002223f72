/*
 * Looks up how an app presents itself, with the enum value as index, so the rows must stay in the
 * order of KoviApp's cases.
 */
#include "KoviApp.h"

#include <array>

const KoviAppInfo &info(KoviApp app)
{
    static constexpr std::array infos{
        KoviAppInfo{"Fitness", "Nomivo Fitness", "nomivo-fitness://", 1},
        KoviAppInfo{"Nutrition", "Nomivo", "nomivo://", 2},
        KoviAppInfo{"Running", "Nomivo Running", "nomivo-running://", 3},
        KoviAppInfo{"Yoga", "Nomivo Yoga", "nomivo-yoga://", 4},
        KoviAppInfo{"Mental", "Nomivo Mental", "nomivo-mental://", 5},
    };
    return infos[size_t(app)];
}
