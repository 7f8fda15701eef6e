#include "minigames/concert/AudioCore2.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(AudioCore2)

void AudioCore2::OnEnable() {
    UNBUILT;
}
void AudioCore2::OnDisable() {
    UNBUILT;
}
void AudioCore2::CargarCancion(DAO::Music_song&) {
    UNBUILT;
}
std::string AudioCore2::GenerarCancion(std::int64_t) {
    return UNBUILT;
}
std::optional<std::string> AudioCore2::GetCurrentSongData(int) const {
    return UNBUILT;
}
int AudioCore2::CheckDificultad(DAO::Music_song&) const {
    return UNBUILT;
}
void AudioCore2::PlayMusic() {
    UNBUILT;
}
void AudioCore2::PauseMusic() {
    UNBUILT;
}
void AudioCore2::UnPauseMusic() {
    UNBUILT;
}
void AudioCore2::StopMusic(bool) {
    UNBUILT;
}
void AudioCore2::FadeOut() {
    UNBUILT;
}
void AudioCore2::MusicSettingsChanged() {
    UNBUILT;
}
float AudioCore2::GetPosition() const {
    return UNBUILT;
}
float AudioCore2::GetLength() const {
    return UNBUILT;
}
bool AudioCore2::IsPlaying() const {
    return UNBUILT;
}
