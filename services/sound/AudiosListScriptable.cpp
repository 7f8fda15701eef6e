#include "services/sound/AudiosListScriptable.h"

#include "platform/core/Missing.h"
#include "platform/core/Text.h"
#include "platform/sound/Sound.h"
#include "services/texts/TsvParser.h"

using namespace platform;

std::shared_ptr<Sound> NamedAudio::GetAudio() const {
    return path.empty() ? nullptr : Sound::Load(path);
}

std::shared_ptr<AudiosListScriptable> AudiosListScriptable::Load(std::string_view path) {
    const auto read = [](const Resources::File& file) {
        auto list = std::make_shared<AudiosListScriptable>();
        int line = 0;
        for (const TsvParser::Row& row : TsvParser(std::string(file.content)).Rows()) {
            ++line;
            if (line == 1 || row[0].empty()) continue;  // the headings; the end of the file
            const std::optional<double> volume = row.size() > 2 ? ToNumber(row[2]) : std::nullopt;
            if (!volume) file.Refuse("a line holds a name, a sound and its volume", line);
            NamedAudio audio{row[0], row[1], row.size() > 3 && row[3] == "1", float(*volume)};
            if (row.size() > 4 && !row[4].empty()) {
                const std::optional<SeasonName> season = FromName<SeasonName>(row[4]);
                if (!season) file.Refuse(Join("there is no season ", row[4]), line);
                audio.season = *season;
            }
            list->audios.push_back(std::move(audio));
        }
        return list;
    };
    return Resources::Get<AudiosListScriptable>(path, {".tsv"}, read,
                                                [] { return std::make_shared<AudiosListScriptable>(); });
}

// Uses the first entry of each name. If that entry is for no season, a later one for this season replaces it.
void AudiosListScriptable::Init(SeasonName season) {
    soundPool.clear();
    for (const NamedAudio& audio : audios) {
        const NamedAudio*& pooled = soundPool[audio.name];
        if (!pooled ||
            (pooled->season == SeasonName::None && season != SeasonName::None && audio.season == season))
            pooled = &audio;
    }
}

bool AudiosListScriptable::AudioExists(std::string_view name) const {
    return soundPool.find(name) != soundPool.end();
}

bool AudiosListScriptable::HasOrReport(std::string_view name) const {
    if (AudioExists(name)) return true;
    if (!name.empty()) platform::ReportMissing(platform::Join("assets/sounds/lists has no sound ", name));
    return false;
}

const NamedAudio& AudiosListScriptable::GetNamedAudio(std::string_view name) const {
    static const NamedAudio none;
    const auto found = soundPool.find(name);
    return found == soundPool.end() ? none : *found->second;
}
