#include "services/sound/SceneMusicLinkScriptable.h"

#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "services/texts/TsvParser.h"

using namespace platform;

std::string SceneMusicLinkScriptable::SceneMusicLink::GetMusicName() const {
    return music.empty() ? std::string() : music[Random::Looks().Index(music.size())];
}

std::shared_ptr<SceneMusicLinkScriptable> SceneMusicLinkScriptable::Load(std::string_view path) {
    const auto read = [](const Resources::File& file) {
        auto links = std::make_shared<SceneMusicLinkScriptable>();
        int line = 0;
        for (const TsvParser::Row& row : TsvParser(std::string(file.content)).Rows()) {
            if (++line == 1 || row[0].empty()) continue;
            if (row.size() < 2) file.Refuse("a line holds a scene and its music", line);
            SceneMusicLink& link = links->scenes.emplace_back(SceneMusicLink{row[0], {}});
            for (const std::string_view name : Words(row[1])) link.music.emplace_back(name);
        }
        return links;
    };
    return Resources::Get<SceneMusicLinkScriptable>(
        path, {".tsv"}, read, [] { return std::make_shared<SceneMusicLinkScriptable>(); });
}

std::optional<std::string> SceneMusicLinkScriptable::GetMusicName(std::string_view scene_name) const {
    for (const SceneMusicLink& link : scenes)
        if (link.scene_name == scene_name) return link.GetMusicName();
    return {};
}
