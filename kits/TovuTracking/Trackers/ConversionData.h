#pragma once

// The keys under which the attribution service tells which campaign brought an installation.
namespace TovuTrackingConversionDataKey {
inline constexpr const char *afStatusKey = "af_status";
inline constexpr const char *afMediaSourceKey = "media_source";
inline constexpr const char *afCampaignKey = "campaign";
inline constexpr const char *afIsFirstLaunchKey = "is_first_launch";
} // namespace TovuTrackingConversionDataKey

namespace TovuTrackingConversionDataValue {
// The status of an installation that no campaign brought.
inline constexpr const char *afStatusOrganicValue = "Organic";
} // namespace TovuTrackingConversionDataValue
