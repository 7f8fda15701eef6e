// Where the game would count what players do. It counts nothing.
#pragma once
#include <cstdint>
#include <string_view>

struct AnalyticsTracker {
    static void AddTrackEvent(std::string_view main_category, std::string_view main_section,
                              std::string_view main_label, std::int64_t value) {}
    static void TrackEvent(std::string_view main_category, std::string_view main_section,
                           std::string_view main_label, std::int64_t value) {}
    static void SendAllTrackEvents() {}
};
