#include "services/sound/SoundManager.h"

#include <cmath>

#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/sound/SoundBus.h"
#include "platform/sound/SoundSource.h"
#include "platform/system/System.h"
#include "platform/ui/Sounds.h"
#include "services/seasons/SeasonCustomizer.h"
#include "services/settings/PlayerPrefsCustom.h"
#include "services/sound/AudiosListScriptable.h"
#include "services/sound/SceneMusicLinkScriptable.h"
#include "simulation/stories/Tonight.h"
#include "world/atmosphere/DayToNight.h"

using namespace platform;

COMPONENT(SoundManager)

std::string SoundManager::currentMusic;

namespace {

Ref<SoundManager> registered;
bool isHushed = false;  // no music, because a song is being played; it stays so when the volume is turned up

void SetLevel(std::string_view bus, float volume) {
    SoundBus::Get(bus).SetDecibels(80 * std::pow(std::clamp(volume, 0.f, 1.f), .2f) - 80);
}

}  // namespace

SoundManager* SoundManager::instance() {
    if (!registered && !System::IsQuitting())
        World::Get().Add(std::make_unique<SceneObject>("SoundManager")).AddComponent<SoundManager>();
    return registered.Get();
}

void SoundManager::Awake() {
    if (registered) return GetObject().Destroy();
    registered = this;
    World::Get().KeepAcrossScenes(GetObject());
    for (Ref<SoundSource>& channel : channels_) {
        channel = GetObject().AddComponent<SoundSource>();
        channel->bus = mixerGroupMusic;
    }
    currentMusic.clear();  // the SoundManager before this one may have set it
    isHushed = false;
    loadState();
    sceneMusic = SceneMusicLinkScriptable::Load("sounds/scene_music");
    SetSoundEffects(AudiosListScriptable::Load("sounds/lists/interface"));
    SetMusicAudio(AudiosListScriptable::Load("sounds/lists/music"));
    Listen(World::Get().sceneLoaded, [this](const std::string& scene) {
        // A scene can also begin with the piece that was hushed in the last one.
        if (isHushed) currentMusic.clear();
        ChangeMusicScene(scene);
    });
    Sounds::SetPlayer([](std::string_view name) { playSound(name); });
}

// ---- Sounds

void SoundManager::playSound(std::string_view name, float delay) {
    SoundManager* const manager = instance();
    if (!manager || !manager->soundEnabled || !manager->soundEffects->HasOrReport(name)) return;
    // Ignore a sound that has begun in this frame already, because a second one would only make it louder.
    if (!manager->begunNow_.emplace(name, delay).second) return;
    const NamedAudio& audio = manager->soundEffects->GetNamedAudio(name);
    SoundSource::PlayOnce(audio.GetAudio(), audio.vol, delay, mixerGroupFX);
}

void SoundManager::playSound(std::string_view name, vec3, float delay) {
    playSound(name, delay);
}  // the interface's sounds have no place in the scene

void SoundManager::SetSoundEffects(std::shared_ptr<AudiosListScriptable> audios) {
    if (!audios) return;
    soundEffects = std::move(audios);
    soundEffects->Init(SeasonCustomizer::GetCurrentSeason());
}

// ---- Music. A new track begins at once, while the old one fades out on the other channel. A track that
// loops goes on where it was interrupted, because players who often change scenes would only know its start.

void SoundManager::setCurrentMusic(std::string_view music_name) {
    if (SoundManager* const manager = instance()) manager->SwitchMusic(music_name);
}

void SoundManager::SwitchMusic(std::string_view music_name) {
    if (!musicAudios || music_name == currentMusic) return;
    SoundSource& old = Current();
    RememberPlace();
    currentMusicChannel = 1 - currentMusicChannel;
    SoundSource& next = Current();
    next.FadeTo(next.volume, 0);  // ends a fade that is still running on this channel
    if (musicAudios->AudioExists(music_name)) {
        const NamedAudio& audio = musicAudios->GetNamedAudio(music_name);
        currentMusic = music_name;
        std::erase(heard_, currentMusic);
        heard_.insert(heard_.begin(), currentMusic);
        pieces_[currentMusicChannel] = audio.path;
        currentMusicClipVolume = std::clamp(audio.vol, 0.f, 1.f);
        next.Stop();
        next.sound = audio.GetAudio();
        next.loop = audio.loop;
    } else if (const std::string& piece = pieces_[currentMusicChannel]; !next.sound && !piece.empty()) {
        next.sound = Sound::Load(piece);  // without a new track, the channel's last one goes on
    }
    if (old.IsPlaying()) old.FadeTo(0, old.volume * fadeSeconds, true);
    PlayCurrent();
    next_ = nullptr;
    isNextChosen_ = false;
}

void SoundManager::RememberPlace() {
    if (Current().IsPlaying() && Current().loop)
        leftAt_[pieces_[currentMusicChannel]] = Current().GetSeconds();
}

// Frees a track once it has faded out, because a minute of music takes ten megabytes. Also prepares the
// scene's next piece, and plays it when the current one has ended.
void SoundManager::Update() {
    begunNow_.clear();
    const Ref<SoundSource>& other = channels_[1 - currentMusicChannel];
    if (other && !other->IsPlaying() && !other->IsPaused()) other->sound = nullptr;
    if (Current().IsPlaying())
        PrepareNext();
    else if (next_ && !Current().IsPaused())
        PlayNextOfScene();
}

// Loads the scene's next piece 15 seconds before the current one ends, so that it is ready in time. If there
// is one, the current piece no longer loops, because it must end before the next one begins.
void SoundManager::PrepareNext() {
    constexpr float before = 15;  // seconds
    const Sound& piece = *Current().sound;
    if (isNextChosen_ || !piece.IsReady() || piece.Seconds() - Current().GetSeconds() > before) return;
    isNextChosen_ = true;
    next_ = getMusic(FindNextOfScene());
    if (next_) Current().loop = false;
}

// Finds the music of a scene: that for tonight's kind of event, or else the usual one.
const SceneMusicLinkScriptable::SceneMusicLink* SoundManager::FindMusicOf(std::string_view scene) const {
    const auto* const tonight = sceneMusic->Find(Join(scene, "/", Tonight::GetKind()));
    return tonight ? tonight : sceneMusic->Find(scene);
}

// Gives another piece for this scene; empty if there is none.
std::string SoundManager::FindNextOfScene() const {
    const auto* const link = FindMusicOf(World::Get().GetSceneName());
    return link ? link->GetNextMusicName(heard_, DayToNight::AreLampsOn()) : std::string();
}

void SoundManager::PlayNextOfScene() {
    const std::string next = FindNextOfScene();
    next_ = nullptr;
    Current().Stop();
    if (!next.empty()) SwitchMusic(next);
}

std::shared_ptr<Sound> SoundManager::getMusic(std::string_view music_name) {
    const SoundManager* const manager = instance();
    if (!manager || !manager->musicAudios || !manager->musicAudios->AudioExists(music_name)) return nullptr;
    return manager->musicAudios->GetNamedAudio(music_name).GetAudio();
}

void SoundManager::PlayCurrent() {
    isHushed = false;
    if (!musicEnabled) return;
    Current().volume = currentMusicClipVolume;
    if (Current().IsPlaying()) return;
    if (const auto left = leftAt_.extract(pieces_[currentMusicChannel])) Current().SetSeconds(left.mapped());
    Current().Play();
}

void SoundManager::playMusic() {
    if (SoundManager* const manager = instance()) manager->PlayCurrent();
}
void SoundManager::stopMusic() {
    SoundManager* const manager = instance();
    if (!manager) return;
    isHushed = true;
    manager->RememberPlace();
    manager->next_ = nullptr;
    manager->isNextChosen_ = false;
    for (const Ref<SoundSource>& channel : manager->channels_) channel->Stop();
}
bool SoundManager::isMusicPlaying() {
    const SoundManager* const manager = instance();
    return manager && manager->Current().IsPlaying();
}

void SoundManager::SetMusicAudio(std::shared_ptr<AudiosListScriptable> audios) {
    if (!audios) return;
    musicAudios = std::move(audios);
    musicAudios->Init(SeasonCustomizer::GetCurrentSeason());
    ChangeMusicScene(World::Get().GetSceneName());
}

void SoundManager::ChangeMusicScene(std::string_view scene) {
    if (const auto* const link = FindMusicOf(scene))
        SwitchMusic(link->GetMusicName(DayToNight::AreLampsOn()));
}

// ---- What the player chose

void SoundManager::disableMusic() {
    SoundManager* const manager = instance();
    if (!manager) return;
    manager->Current().Pause();
    manager->musicEnabled = false;
    manager->saveState();
}
void SoundManager::enableMusic() {
    SoundManager* const manager = instance();
    if (!manager) return;
    manager->musicEnabled = true;
    if (!isHushed) manager->PlayCurrent();
    manager->saveState();
}

void SoundManager::setSoundVolume(float v) {
    SoundManager* const manager = instance();
    if (!manager) return;
    SetLevel(mixerGroupFX, manager->soundVolume = std::clamp(v, 0.f, 1.f));
    SetLevel("Voices", manager->soundVolume);
    manager->saveState();
}
void SoundManager::setMusicVolume(float v) {
    SoundManager* const manager = instance();
    if (!manager) return;
    SetLevel(mixerGroupMusic, manager->musicVolume = std::clamp(v, 0.f, 1.f));
    if (manager->musicVolume == 0 && manager->musicEnabled) disableMusic();
    if (manager->musicVolume > 0 && !manager->musicEnabled) enableMusic();
    manager->saveState();
}
void SoundManager::setGeneralVolume(float v) {
    SoundManager* const manager = instance();
    if (!manager) return;
    SetLevel(mixerGroupGeneral, manager->generalVolume = std::clamp(v, 0.f, 1.f));
    manager->saveState();
}

float SoundManager::getSoundVolume() {
    return instance() ? instance()->soundVolume : 1;
}
float SoundManager::getMusicVolume() {
    return instance() ? instance()->musicVolume : 1;
}
float SoundManager::getGeneralVolume() {
    return instance() ? instance()->generalVolume : 1;
}
bool SoundManager::getSoundEnabled() {
    return !instance() || instance()->soundEnabled;
}
bool SoundManager::getMusicEnabled() {
    return !instance() || instance()->musicEnabled;
}

void SoundManager::saveState() {
    if (isLoading_) return;
    PlayerPrefsCustom::SetInt("musicEnabled-game", musicEnabled);
    PlayerPrefsCustom::SetInt("soundEnabled-game", soundEnabled);
    PlayerPrefsCustom::SetFloat("soundVolume", soundVolume);
    PlayerPrefsCustom::SetFloat("musicVolume", musicVolume);
    PlayerPrefsCustom::SetFloat("generalVolume", generalVolume);
}

void SoundManager::loadState() {
    isLoading_ = true;
    musicEnabled = PlayerPrefsCustom::GetInt("musicEnabled-game", 1) == 1;
    soundEnabled = PlayerPrefsCustom::GetInt("soundEnabled-game", 1) == 1;
    setSoundVolume(PlayerPrefsCustom::GetFloat("soundVolume", 1));
    setMusicVolume(PlayerPrefsCustom::GetFloat("musicVolume", 1));
    setGeneralVolume(PlayerPrefsCustom::GetFloat("generalVolume", 1));
    isLoading_ = false;
}
