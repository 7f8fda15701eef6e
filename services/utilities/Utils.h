// Small services that are needed in many places.
#pragma once
#include <filesystem>
#include <string>
#include <string_view>
#include <vector>

#include "services/utilities/EAspectRatio.h"

namespace platform {
class SceneObject;
}  // namespace platform

struct Utils {
    static std::string Md5Sum(std::string_view strToEncrypt);
    static void DeleteDirectory(const std::filesystem::path& target_dir);
    static EAspectRatio CheckAspectRatio();
    static void reshuffleArray(std::vector<int>& values);

    // As if the pointer came, went or clicked.
    static void ItemEnter(platform::SceneObject* go);
    static void ItemExit(platform::SceneObject* go);
    static void ItemClick(platform::SceneObject* go);

    static float GetMaxForNum(float num, float& min);  // both ends of a chart's axis

    static std::string cleanJsonString(std::string_view raw);     // without the quotes around it
    static std::string DecodeHtmlChars(std::string_view source);  // &amp;, \u00e1, &#x00e1;
};
