/*
 * Records beats while a song plays, shows them as markers on a moving track and as ticks on a time
 * bar, and writes them out as text. The buttons switch currentMode, and Update places the track by
 * it. AddBeat appends to data and Save writes data in that order. StopSong empties data, and so
 * does a PlaySong that starts a new recording, so Save has to come before either.
 */
#include "tools/beats/SongManager.h"

#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/scene/World.h"
#include "platform/sound/SoundSource.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Panel.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "tools/beats/ConfigPanel.h"
#include "tools/beats/FrequencyBall.h"
#include "tools/beats/LevelColours.h"
#include "tools/beats/TestBall.h"

using namespace platform;

COMPONENT(SongManager, song, _audio, freqBalls, configPanel, trackTransform, timeBarTransform, timeBarImage,
          testBallPrefab, distancePerSecond, trackDiffDist, playButton, testButton, stopButton, saveButton,
          configButton)

Ref<SongManager> SongManager::instance;
SongManager::Mode SongManager::currentMode;

void SongManager::Awake() {
    instance = this;
    currentMode = Mode::Stopped;
    _audio->sound = Sound::Load("Midis/" + song);
    Listen(playButton->clicked, [this] { PlaySong(); });
    Listen(testButton->clicked, [this] { TestSong(); });
    Listen(stopButton->clicked, [this] { StopSong(); });
    Listen(saveButton->clicked, [this] { Save(); });
    Listen(configButton->clicked, [this] { OnConfig(); });
}
void SongManager::Start() {
    Show(configPanel, false);
}

float SongManager::GetSongTime() const {
    return _audio->GetSeconds();
}

// ---- Playing, pausing and moving through the song

void SongManager::PlayFromStart(Mode mode) {
    _audio->Stop();
    _audio->Play();
    currentMode = mode;
}

void SongManager::PlaySong() {
    // From Stopped, Testing or TestPaused a new recording starts and the old beats are dropped.
    // From Recording or Paused the same button only toggles, and the beats stay.
    if (currentMode != Mode::Recording && currentMode != Mode::Paused) {
        StopSong();
        return PlayFromStart(Mode::Recording);
    }
    // The source decides here, not the old mode. If the song ran out during a recording, it is
    // neither playing nor paused, so it is played again with the beats kept.
    currentMode = _audio->IsPlaying() ? Mode::Paused : Mode::Recording;
    currentMode == Mode::Paused ? _audio->Pause() : _audio->IsPaused() ? _audio->Resume() : _audio->Play();
}

void SongManager::TestSong() {
    // PlayFromStart leaves data alone, so a test doesn't cost the recorded beats. After TestPaused
    // the next press starts the song anew.
    if (currentMode != Mode::Testing) return PlayFromStart(Mode::Testing);
    _audio->Stop();
    currentMode = Mode::TestPaused;
}

void SongManager::StopSong() {
    _audio->Stop();
    data.clear();
    last_time = 0;
    for (const auto& marks : {trackTransform, timeBarTransform})
        for (const auto& mark : marks->GetObject().GetChildren()) mark->Destroy();
    currentMode = Mode::Stopped;
}

// ---- Beats

void SongManager::AddBeat(bool continous) {
    const float time = GetSongTime(), length = _audio->sound->Seconds();
    const Colour colour = ColourOfLevel(freqBalls.at(0)->level);
    data.push_back({continous, time});

    SceneObject& marker = World::Get().Instantiate(testBallPrefab, &trackTransform->GetObject());
    marker.NeedComponent<TestBall>().SetBeatData(data.back(), last_time, distancePerSecond, colour);
    // At 100 per second a beat at 2.5 s lies at -250, and Update has the track at +250 when the
    // song gets there.
    marker.NeedComponent<Widget>().offset = vec2(-time * distancePerSecond, 0);

    Panel& tick = timeBarTransform->GetObject().AddChild("Tick").AddComponent<Panel>();
    tick.width = Length(2);
    tick.height = Length(timeBarTransform->GetSize().y);
    tick.fill = Tone(colour);
    // On a bar 400 wide, a beat at 30 s of 120 s gets its tick at 100. The lower bound of 1 avoids
    // a division by zero.
    tick.offset = vec2(timeBarTransform->GetSize().x * time / std::max(length, 1.f), 0);
    // Set last, because SetBeatData above needs the time of the beat before this one.
    last_time = time;
}

void SongManager::Update() {
    if (!_audio->sound) return;
    const float time = GetSongTime();
    timeBarImage->value = time / std::max(_audio->sound->Seconds(), 1.f);
    if (currentMode == Mode::Recording) trackTransform->offset = vec2(time * distancePerSecond, 0);
    // The track lags by trackDiffDist here, so a marker reaches zero trackDiffDist /
    // distancePerSecond seconds after its beat. In the paused modes the track stays where it was.
    if (currentMode == Mode::Testing)
        trackTransform->offset = vec2(time * distancePerSecond - trackDiffDist, 0);
}

void SongManager::Save() {
    std::string text;
    for (const BeatData& beat : data) text += Join(beat.time, "#", beat.continous ? 1 : 0, "|");
    const platform::Path file = Files::Data() / "Midis" / Join(song, "_", freqBalls.at(0)->level, ".txt");
    // If the folder can't be made, no write is tried, and the failure is logged.
    if (Files::MakeFolder(file.parent_path()) && Files::Write(file, text))
        LogInfo("The chart is saved in ", file.string());
    else
        LogError("The chart could not be saved: ", Files::Problem());
}

void SongManager::OnConfig() {
    Show(configPanel, true);
    configPanel->SetFreqBall(*freqBalls.at(0));
}
