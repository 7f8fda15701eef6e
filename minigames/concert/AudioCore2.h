// Plays the songs: `audioCore` of Engine. A song's score bears the name in its Core_data, Midis/rock_2: the
// genre and the difficulty plus one.
#pragma once
#include <cstdint>
#include <optional>
#include <string>

#include "platform/scene/Component.h"

namespace platform {
class SoundSource;
}
namespace DAO {
struct Music_song;
}

class AudioCore2 : public platform::Component {
public:
    static AudioCore2& OfScene();  // the engine's; where that has none, one is made

    void OnEnable() override;

    void CargarCancion(DAO::Music_song& song);  // loads it, and gives it a score if it has none
    void CargarCancion(const std::string& clip);
    static std::string GenerarCancion(std::int64_t genre);
    static int CheckDificultad(DAO::Music_song& song);  // 0 to 2

    // The beat chart of the loaded song: Midis/rock_2_1.txt if somebody wrote one, else the score's melody.
    std::optional<std::string> GetCurrentSongData() const;
    std::string GetChartFile() const;  // where that comes from

    void PlayMusic();
    void PauseMusic();
    void UnPauseMusic();
    void StopMusic(bool fadeout);
    void FadeOut();
    void MusicSettingsChanged();

    bool IsReady() const;       // a song takes a moment to prepare when it is heard for the first time
    bool IsPlaying() const;     // not while it is paused
    float GetPosition() const;  // seconds, at the beginning of this frame
    float GetLength() const;
    float GetBeat() const;  // seconds from one to the next

    bool isMusicLoaded = false, isMusicPaused = false;

private:
    platform::SoundSource& Source() const;
    platform::Routine Fade();
    void SetFullVolume();

    std::string clip_;
};
