// Which music each scene plays: assets/sounds/scene_music.tsv. With several names, one of them by chance; in
// the evening those of the evening, if it has any.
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
        std::vector<std::string> music, evening;
        std::string GetMusicName(bool isEvening) const;
        // `heard` names each piece once, the last one first. Empty if there is no other.
        std::string GetNextMusicName(const std::vector<std::string>& heard, bool isEvening) const;
    };
    static std::shared_ptr<SceneMusicLinkScriptable> Load(std::string_view path);
    std::vector<SceneMusicLink> scenes;
    const SceneMusicLink* Find(std::string_view scene_name) const;
};
