// A list of named sounds: assets/sounds/lists/*.tsv. A name can have a variant for a season.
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
    std::string name;
    std::shared_ptr<platform::Sound> audio;
    bool loop = false;
    float vol = 0;
    SeasonName season = SeasonName::None;
};
class AudiosListScriptable : public platform::Resource {
public:
    static std::shared_ptr<AudiosListScriptable> Load(std::string_view path);
    std::vector<NamedAudio> audios;

    void Init(SeasonName season);
    bool AudioExists(std::string_view name) const;
    const NamedAudio& GetNamedAudio(std::string_view name) const;  // an empty one if it isn't there

private:
    std::map<std::string, NamedAudio, std::less<>> soundPool;
};
