#include "services/sound/SceneMusicLinkScriptable.h"

#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "services/texts/TsvParser.h"

using namespace platform;

std::string SceneMusicLinkScriptable::SceneMusicLink::GetMusicName(bool isEvening) const {
    const std::vector<std::string>& names = isEvening && !evening.empty() ? evening : music;
    return names.empty() ? std::string() : names[Random::Looks().Index(names.size())];
}

// Gives the scene's piece that hasn't been heard for the longest time, if possible one for this time of day.
std::string SceneMusicLinkScriptable::SceneMusicLink::GetNextMusicName(const std::vector<std::string>& heard,
                                                                       bool isEvening) const {
    if (heard.empty()) return {};
    std::vector<std::string> fitting = isEvening ? evening : music, others = isEvening ? music : evening;
    // Give none if the last piece belongs to another scene.
    if (std::erase(fitting, heard[0]) + std::erase(others, heard[0]) == 0) return {};
    const std::vector<std::string>& names = fitting.empty() ? others : fitting;
    const auto ago = [&](const std::string& name) { return std::ranges::find(heard, name) - heard.begin(); };
    return names.empty() ? std::string() : *std::ranges::max_element(names, {}, ago);
}

std::shared_ptr<SceneMusicLinkScriptable> SceneMusicLinkScriptable::Load(std::string_view path) {
    const auto read = [](const Resources::File& file) {
        auto links = std::make_shared<SceneMusicLinkScriptable>();
        int line = 0;
        for (const TsvParser::Row& row : TsvParser(std::string(file.content)).Rows()) {
            if (++line == 1 || row[0].empty()) continue;
            if (row.size() < 2) file.Refuse("a line holds a scene and its music", line);
            SceneMusicLink& link = links->scenes.emplace_back(SceneMusicLink{row[0], {}, {}});
            for (const std::string_view name : Words(row[1])) link.music.emplace_back(name);
            if (row.size() > 2)
                for (const std::string_view name : Words(row[2])) link.evening.emplace_back(name);
        }
        return links;
    };
    return Resources::Get<SceneMusicLinkScriptable>(
        path, {".tsv"}, read, [] { return std::make_shared<SceneMusicLinkScriptable>(); });
}

const SceneMusicLinkScriptable::SceneMusicLink* SceneMusicLinkScriptable::Find(
    std::string_view scene_name) const {
    const auto link = std::ranges::find(scenes, scene_name, &SceneMusicLink::scene_name);
    return link == scenes.end() ? nullptr : &*link;
}
