/*
 * Loads a song, plays, pauses and fades it, and delivers its beat chart. CargarCancion comes
 * first: it sets clip_, from which the chart file and the tempo are found, and isMusicLoaded,
 * without which playing and pausing do nothing. Volume and fade act on the SoundSource of the same
 * object.
 */
#include "minigames/concert/AudioCore2.h"

#include "data/tables/Music_song.h"
#include "minigames/concert/BeatChart.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/sound/Score.h"
#include "platform/sound/SoundSource.h"
#include "services/settings/GameSettings.h"
#include "services/sound/SoundManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/music/MusicLibraryDAO.h"

using namespace platform;

COMPONENT(AudioCore2)

static constexpr float songVolume = .6f, fadePerSecond = .2f;
static constexpr int difficulties = 3;

// A Core_data that is empty or contains a # doesn't count as a name. The new name is written into
// the song, so later calls get the same one; even CheckDificultad can change the song this way.
static const std::string& ClipOf(DAO::Music_song& song) {
    if (song.Core_data.empty() || song.Core_data.find('#') != std::string::npos)
        song.Core_data = AudioCore2::GenerarCancion(song.Id_genre);
    return song.Core_data;
}

// "Midis/rock_2" gives 2 after the last underscore, and so difficulty 1. Higher numbers wrap
// around: 4 gives 0 again.
static int DifficultyOf(std::string_view clip) {
    const auto number = ToWhole(clip.substr(clip.rfind('_') + 1));
    if (!number) throw std::runtime_error(Join("The song \"", clip, "\" should end in _1, _2 or _3"));
    return int((*number - 1) % difficulties);
}

AudioCore2& AudioCore2::OfScene() {
    if (const Ref<Engine> engine = Engine::Get(); engine && engine->audioCore) return *engine->audioCore;
    static Ref<AudioCore2> spare;
    // The spare is made on first use, and again if the reference has become empty. Its SoundSource
    // is added before the AudioCore2, because Source() requires one.
    if (!spare) {
        SceneObject& object = World::Get().Add(std::make_unique<SceneObject>("AudioCore2"));
        object.AddComponent<SoundSource>();
        spare = &object.AddComponent<AudioCore2>();
    }
    return *spare;
}

void AudioCore2::OnEnable() {
    ListenWhileEnabled(GameSettings::eventGameSettingsChanged, [this] { MusicSettingsChanged(); });
}

SoundSource& AudioCore2::Source() const {
    return GetObject().NeedComponent<SoundSource>();
}

// ---- Songs and their charts.

std::string AudioCore2::GenerarCancion(std::int64_t genre) {
    // A genre without a name is written as its number.
    const std::string_view name = NameOf(MusicLibraryDAO::MusicSongGenre(genre));
    return Join(name.empty() ? ToText(genre) : Lower(name), "_", Random::Shared().Range(1, difficulties + 1));
}

int AudioCore2::CheckDificultad(DAO::Music_song& song) {
    return DifficultyOf(ClipOf(song));
}

void AudioCore2::CargarCancion(DAO::Music_song& song) {
    CargarCancion(ClipOf(song));
}

void AudioCore2::CargarCancion(const std::string& clip) {
    StopAllRoutines();  // the fade of the last song would silence this one
    SoundSource& source = Source();
    source.Stop();
    source.bus = SoundManager::mixerGroupMusic;
    clip_ = "Midis/" + clip;
    source.sound = Sound::Load(clip_);
    isMusicLoaded = true;
    isMusicPaused = false;
}

// For "Midis/rock_2", a written chart "Midis/rock_2_1.txt" goes before the score
// "Midis/rock_2.notes". If neither exists, the name of the written one is returned, and
// GetCurrentSongData finds no such file.
std::string AudioCore2::GetChartFile() const {
    const bool isFromScore =
        !Resources::Exists(clip_ + "_1", {".txt"}) && Resources::Exists(clip_, {".notes"});
    return clip_ + (isFromScore ? ".notes" : "_1.txt");
}

std::optional<std::string> AudioCore2::GetCurrentSongData() const {
    const std::string file = GetChartFile();
    // isMusicLoaded can't answer this, since CargarCancion sets it whether or not the sound was
    // found.
    if (!Source().sound || Source().sound->IsMissing() || !Resources::Exists(file, {""})) return {};
    const std::string text = Resources::Text(file, {""});
    if (file.ends_with(".txt")) return text;
    // A name ending in _0 would give -1, which is raised to the easiest difficulty.
    return BeatChart::FromScore(Score::Read(text), std::max(0, DifficultyOf(clip_)));
}

// ---- Playing.

void AudioCore2::SetFullVolume() {
    // With music switched off the song runs on silently, so its position keeps advancing and it
    // can become audible again in the right place.
    Source().volume = SoundManager::getMusicEnabled() ? songVolume : 0;
}

void AudioCore2::PlayMusic() {
    if (!isMusicLoaded) return;
    SetFullVolume();
    // A song that is already playing isn't started over.
    if (!Source().IsPlaying()) Source().Play();
    isMusicPaused = false;
}

void AudioCore2::PauseMusic() {
    if (!isMusicLoaded) return;
    Source().Pause();
    isMusicPaused = true;
}

void AudioCore2::UnPauseMusic() {
    if (!isMusicLoaded || !isMusicPaused) return;
    SetFullVolume();
    Source().Resume();
    isMusicPaused = false;
}

void AudioCore2::StopMusic(bool fadeout) {
    if (!isMusicLoaded) return;
    // Cleared before the fade, so that PlayMusic can't bring the song back until one is loaded
    // again. A change of settings during the fade then stops the sound instead of restoring its
    // volume.
    isMusicLoaded = isMusicPaused = false;
    if (fadeout)
        FadeOut();
    else
        Source().Stop();
}

void AudioCore2::FadeOut() {
    if (Source().IsPlaying()) StartRoutine(Fade());
}

// From full volume, .6, the fade takes three seconds at .2 per second. A song at volume 0 stops at
// once.
Routine AudioCore2::Fade() {
    SoundSource& source = Source();
    while (source.IsPlaying() && source.volume > 0) {
        source.volume = std::max(0.f, source.volume - fadePerSecond * Time::Delta());
        co_await NextFrame();
    }
    source.Stop();
}

void AudioCore2::MusicSettingsChanged() {
    if (isMusicLoaded)
        SetFullVolume();
    else
        Source().Stop();
}

bool AudioCore2::IsReady() const {
    return Source().sound && Source().sound->IsReady();
}
bool AudioCore2::IsPlaying() const {
    return Source().IsPlaying();
}
float AudioCore2::GetPosition() const {
    // Add the time since the last frame, because the source's position is from that frame.
    return Source().GetSeconds() + (IsPlaying() && IsReady() ? Time::RealDelta() : 0);
}
float AudioCore2::GetLength() const {
    return Source().sound ? Source().sound->Seconds() : 0;
}
// A tempo of 120 gives half a second. Without a score the default tempo of Score counts. The file
// is read at each call, so keep the result rather than asking every frame.
float AudioCore2::GetBeat() const {
    const bool hasScore = Resources::Exists(clip_, {".notes"});
    return 60 / (hasScore ? Score::Read(Resources::Text(clip_, {".notes"})) : Score()).tempo;
}
