#include "services/sound/AudiosListScriptable.h"

#include "platform/core/Unbuilt.h"
#include "platform/sound/Sound.h"

std::shared_ptr<AudiosListScriptable> AudiosListScriptable::Load(std::string_view path) {
    return UNBUILT;
}
void AudiosListScriptable::Init(SeasonName season) {
    UNBUILT;
}
bool AudiosListScriptable::AudioExists(std::string_view name) const {
    return UNBUILT;
}
const NamedAudio& AudiosListScriptable::GetNamedAudio(std::string_view name) const {
    UNBUILT;
    static NamedAudio none;
    return none;
}
