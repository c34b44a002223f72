#pragma once

#include <QString>
#include <optional>

// Where in the interface the user began what an event reports.
enum class AnalyticsOrigin {
#define ORIGIN(name, text) name,
#include "Origins.def"
#undef ORIGIN
};

QString rawText(AnalyticsOrigin origin);
// The origin whose text is exactly this one.
std::optional<AnalyticsOrigin> analyticsOrigin(const QString &text);
