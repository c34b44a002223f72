#pragma once

#include <QtGlobal>

// A number from 0 to 1 that looks random, and is the same each time for the same thing and quality of it.
inline qreal scatter(int thing, int quality)
{
    quint32 mixed = quint32(thing + 1) * 374761393u + quint32(quality + 1) * 668265263u;
    mixed = (mixed ^ (mixed >> 13)) * 1274126177u;
    return ((mixed ^ (mixed >> 16)) & 0xffff) / 65535.0;
}
