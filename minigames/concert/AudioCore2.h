// Plays the player's songs: `audioCore` of Engine. A song's file and its notes bear the name in its
// Core_data, "rock_2": the genre and the difficulty plus one.
#pragma once
#include <cstdint>
#include <optional>
#include <string>

#include "platform/core/Event.h"
#include "platform/scene/Component.h"

namespace platform {
class SoundSource;
}
namespace DAO {
struct Music_song;
}

class AudioCore2 : public platform::Component {
public:
    void OnEnable() override;
    void OnDisable() override;

    void CargarCancion(DAO::Music_song& song);  // loads it, and gives it a file if it has none
    static std::string GenerarCancion(std::int64_t genre);
    std::optional<std::string> GetCurrentSongData(int level) const;  // its notes, for the rhythm game
    int CheckDificultad(DAO::Music_song& song) const;                // 0 to 2
    void CargarIntrumento(std::string_view name, int channel) {}

    void PlayMusic();
    void PauseMusic();
    void UnPauseMusic();
    void StopMusic(bool fadeout);
    void FadeOut();
    void MusicSettingsChanged();

    float GetPosition() const;  // seconds
    float GetLength() const;
    bool IsPlaying() const;

    bool isMusicLoaded = false, isMusicPaused = false;
    platform::Ref<platform::SoundSource> _aus;

private:
    platform::Subscription settings_;
};
