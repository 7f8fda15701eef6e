// Pictures that the game renders itself: covers, portraits, photos of the wall. The last ones used stay in
// memory, all of them in files of their save. Sections: "videos", "games", "faces", "social"; "clips" keeps
// its own files.
#pragma once
#include <memory>
#include <string>
#include <string_view>

#include "platform/core/Math.h"

namespace platform {
class Picture;
}  // namespace platform

struct FileCacheManager {
    using Photo = std::shared_ptr<platform::Picture>;
    static constexpr std::size_t maxCacheSize = 100;

    static Photo GetPhoto(std::string_view section, std::string_view uniqueId);  // none if there is none
    static Photo GetPhotoSprite(std::string_view section, std::string_view uniqueId);
    static void SetPhoto(std::string_view section, std::string_view uniqueId, Photo tex, bool persist);
    static bool Write(const std::string& filePath, const platform::Picture& picture);  // on any thread
    static void ClearSavegameDirectory(std::string_view section, std::string_view hash);
    static void RemoveDrafts(std::string_view section, std::string_view hash);
    // Empty while no game runs.
    static std::string GetFilenameCache(std::string_view section, std::string_view uniqueId);
    static Photo GetPhotoCache(std::string_view filePath);
    static void SetPhotoCache(std::string_view filePath, Photo tex);
};
