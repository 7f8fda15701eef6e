#include "services/sound/PlayerSoundManager.h"

#include "characters/avatar/AvatarData.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/sound/SoundSource.h"
#include "services/seasons/SeasonCustomizer.h"
#include "services/sound/AudioLoader.h"
#include "services/sound/AudiosListScriptable.h"
#include "services/sound/SoundManager.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;

COMPONENT(PlayerSoundManager, audiosList)

namespace {

struct Speaker {
    int sex = 0;  // 1: male, 2: female, 0: has no voice
    int voice = 1;
};

Speaker SpeakerOf(const SceneObject& object) {
    const auto* const character = object.FindComponentAbove<PlayerStateManager>();
    if (!character) {  // a star on the page where the player creates one
        const auto* const body = object.FindComponentAbove<PlayerCustomizer>();
        const auto look = body ? body->GetCurrentAvatar() : nullptr;
        return look ? Speaker{look->sex == AvatarData::ESex::Female ? 2 : 1, 1} : Speaker{};
    }
    if (character->isMom || character->isXaxa) return {2, 1};
    if (!character->vidstar) return {};
    const auto row = DAO::DAOExcel::Vidstar->getByid(character->vidstar->GetID());
    const int voice = character->vidstar->voiceType();
    return {row && row->Sex == 1 ? 2 : 1, voice == 0 ? 1 : voice};
}

}  // namespace

void PlayerSoundManager::Start() {
    if (audiosList)
        audiosList->Init(SeasonCustomizer::GetCurrentSeason());
    else
        LogError("Missing AUDIO LIST ", GetObject().name);
}

SoundSource& PlayerSoundManager::SourceOf(std::string_view name) {
    Ref<SoundSource>& source = audioSourcePool[std::string(name)];
    if (!source) {
        source = GetObject().AddChild(std::string(name)).AddComponent<SoundSource>();
        source->inSpace = 1;
        source->near = acrossARoom;
    }
    return *source;
}

// ---- Sounds

void PlayerSoundManager::playSound(std::string_view soundName) {
    playSoundDelay(soundName, 0, false);
}

void PlayerSoundManager::playSoundDelay(std::string_view soundName, float delay, bool force2d) {
    if (!audiosList || !SoundManager::getSoundEnabled() || !audiosList->HasOrReport(soundName)) return;
    const NamedAudio& audio = audiosList->GetNamedAudio(soundName);
    SoundSource& source = SourceOf(soundName);
    if (force2d) source.inSpace = 0;
    source.volume = audio.vol;  // the player's volume settings are applied later, by the sound's bus
    source.loop = audio.loop;
    if (source.IsPlaying()) return;
    source.sound = audio.GetAudio();
    source.Play(delay);
}

void PlayerSoundManager::Stop(std::string_view name) {
    const auto source = audioSourcePool.find(name);
    if (source != audioSourcePool.end() && source->second) source->second->Stop();
}
void PlayerSoundManager::stopSound(std::string_view soundName) {
    Stop(soundName);
}
void PlayerSoundManager::StopAllSounds() {
    for (const auto& [name, source] : audioSourcePool)
        if (source) source->Stop();
}

// ---- Voices

void PlayerSoundManager::playVoiceByAnimation(std::string_view animationName) {
    bool isPassive = false;
    const std::string name = AudioLoader::instance().findByAnimationName(animationName, isPassive);
    // Of two people who act together, the one who leads always gets the voice of the active part, even if the
    // name of the animation says "passive".
    const auto* const character = GetObject().FindComponentAbove<PlayerStateManager>();
    if (character && character->playerIsActive) isPassive = false;
    if (!name.empty()) playVoice(name, animationName, isPassive ? 2 : 1);
}

void PlayerSoundManager::playVoice(std::string_view name, std::string_view animationName, int _isMainChar) {
    StopVoice({});
    const Speaker speaker = SpeakerOf(GetObject());
    if (speaker.sex == 0 || !SoundManager::getSoundEnabled()) return;
    const std::optional<AudioLoader::Voice> voice =
        AudioLoader::instance().GiveMeVoiceClip(name, speaker.sex, speaker.voice, _isMainChar);
    if (!voice) return;
    lastPlayedClip = voice->key;
    animVoiceRelations[std::string(animationName)] = voice->key;
    SoundSource& source = SourceOf(voice->key);
    if (source.IsPlaying()) return;
    source.bus = "Voices";
    source.sound = voice->clip;
    source.volume = voice->volume;
    source.pitch = voice->pitch;
    source.loop = voice->loop;
    source.Play();
}

void PlayerSoundManager::StopVoice(std::string_view animationName) {
    if (animationName.empty()) return Stop(lastPlayedClip);
    const auto relation = animVoiceRelations.find(animationName);
    if (relation == animVoiceRelations.end()) return;
    Stop(relation->second);
    animVoiceRelations.erase(relation);
}
