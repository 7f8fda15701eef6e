// Records the beats of a song, and writes them as the chart that a concert is played by.
#pragma once
#include <string>
#include <vector>

#include "platform/core/Enum.h"
#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

namespace platform {
class Button;
class ProgressBar;
class SoundSource;
class Widget;
}  // namespace platform
class ConfigPanel;
class FrequencyBall;

class SongManager : public platform::Component {
public:
    ENUM_IN_CLASS(Mode, int, Stopped, Recording, Paused, Testing, TestPaused)
    struct BeatData {
        bool continous;  // the end of a held note
        float time;      // of the song
    };
    static platform::Ref<SongManager> instance;
    static Mode currentMode;

    void PlaySong();  // records; again: pauses, and goes on
    void TestSong();
    void StopSong();
    void Save();  // into the data folder of this run; its place is assets/Midis
    void OnConfig();
    void AddBeat(bool continous);
    float GetSongTime() const;

    std::vector<BeatData> data;

    // ---- Set by its template.
    std::string song;  // in Midis/
    platform::Ref<platform::SoundSource> _audio;
    std::vector<platform::Ref<FrequencyBall>> freqBalls;
    platform::Ref<ConfigPanel> configPanel;
    platform::Ref<platform::Widget> trackTransform, timeBarTransform;  // markers and ticks are put there
    platform::Ref<platform::ProgressBar> timeBarImage;
    std::string testBallPrefab;
    float distancePerSecond = 100, trackDiffDist = 0;  // how far from the line a beat is tested
    platform::Ref<platform::Button> playButton, testButton, stopButton, saveButton, configButton;

    void Awake() override;
    void Start() override;
    void Update() override;

private:
    void PlayFromStart(Mode mode);
    float last_time = 0;
};
