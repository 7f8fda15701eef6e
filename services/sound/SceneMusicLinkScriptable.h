// Which music each scene plays: assets/sounds/scene_music.tsv. With several names, one of them by chance.
#pragma once
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "platform/resources/Resources.h"

class SceneMusicLinkScriptable : public platform::Resource {
public:
    struct SceneMusicLink {
        std::string scene_name;
        std::vector<std::string> music;
        std::string GetMusicName() const;
    };
    static std::shared_ptr<SceneMusicLinkScriptable> Load(std::string_view path);
    std::vector<SceneMusicLink> scenes;
    std::optional<std::string> GetMusicName(std::string_view scene_name) const;
};
