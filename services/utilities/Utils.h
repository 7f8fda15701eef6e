// Small services that are needed in many places.
#pragma once
#include <filesystem>
#include <string>
#include <string_view>

#include "services/utilities/EAspectRatio.h"

namespace platform {
class SceneObject;
}  // namespace platform

struct Utils {
    static std::string Md5Sum(std::string_view strToEncrypt);
    static void DeleteDirectory(const std::filesystem::path& target_dir);
    static EAspectRatio CheckAspectRatio();

    static void ItemClick(platform::SceneObject* go);  // as if the pointer clicked
};
