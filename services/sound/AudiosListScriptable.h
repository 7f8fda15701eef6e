// A list of sounds by the names that the game calls them: assets/sounds/lists/*.tsv. The same name again with
// a season is its variant for that time of the year.
//     name        sound             volume  loop  season
//     click       sounds/click      1       0
#pragma once
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "platform/resources/Resources.h"
#include "services/seasons/SeasonName.h"

namespace platform {
class Sound;
}  // namespace platform

struct NamedAudio {
    std::string name, path;
    bool loop = false;
    float vol = 0;
    SeasonName season = SeasonName::None;
    std::shared_ptr<platform::Sound> GetAudio() const;  // loaded at its first use
};

class AudiosListScriptable : public platform::Resource {
public:
    static std::shared_ptr<AudiosListScriptable> Load(std::string_view path);
    std::vector<NamedAudio> audios;

    void Init(SeasonName season);
    bool AudioExists(std::string_view name) const;
    bool HasOrReport(std::string_view name) const;                 // for what is to be played
    const NamedAudio& GetNamedAudio(std::string_view name) const;  // an empty one if it isn't there

private:
    std::map<std::string, const NamedAudio*, std::less<>> soundPool;
};
