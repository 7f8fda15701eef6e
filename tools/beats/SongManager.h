// Records the beats of a song, and writes them as the chart that a concert is played by.
#pragma once
#include <vector>

#include "platform/core/Enum.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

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

    void PlaySong();
    void TestSong();
    void StopSong();
    void Save();
    void OnConfig(int ball);
    void AddBeat(bool continous);
    float GetSongTime() const;

    std::vector<BeatData> data;

    // ---- Set by its template.
    std::vector<platform::Ref<FrequencyBall>> freqBalls;
    platform::Ref<ConfigPanel> configPanel;
    float distancePerSecond = 100;

    void Awake() override;
    void Start() override;
    void Update() override;
};
