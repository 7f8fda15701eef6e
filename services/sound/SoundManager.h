// The sounds of the interface and the music, by name, with the player's volumes.
//     SoundManager::playSound("purchase", 0);        SoundManager::setCurrentMusic("menu_music");
#pragma once
#include <map>
#include <memory>
#include <set>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"
#include "services/sound/SceneMusicLinkScriptable.h"

namespace platform {
class Sound;
class SoundSource;
}  // namespace platform
class AudiosListScriptable;

class SoundManager : public platform::Component {
public:
    static SoundManager* instance();  // made at the first use
    static std::string currentMusic;

    static void playSound(std::string_view name, float delay = 0);
    static void playSound(std::string_view name, platform::vec3 pos, float delay);
    static void setCurrentMusic(std::string_view music_name);
    static std::shared_ptr<platform::Sound> getMusic(std::string_view music_name);  // none if it isn't known
    static void playMusic();
    static void stopMusic();
    static bool isMusicPlaying();
    static void disableMusic();
    static void enableMusic();
    static void setSoundVolume(float v);  // 0 to 1
    static void setMusicVolume(float v);
    static void setGeneralVolume(float v);
    static float getSoundVolume();
    static float getMusicVolume();
    static float getGeneralVolume();
    static bool getSoundEnabled();
    static bool getMusicEnabled();
    static constexpr std::string_view mixerGroupMusic = "Music", mixerGroupFX = "FX",
                                      mixerGroupGeneral = "Master";

    void SetSoundEffects(std::shared_ptr<AudiosListScriptable> audios);
    void SetMusicAudio(std::shared_ptr<AudiosListScriptable> audios);
    void ChangeMusicScene(std::string_view scene);
    void saveState();
    void loadState();

    void Awake() override;
    void Update() override;

private:
    static constexpr float fadeSeconds = 5;  // of a track at full volume
    void SwitchMusic(std::string_view music_name);
    void PlayCurrent();
    const SceneMusicLinkScriptable::SceneMusicLink* FindMusicOf(std::string_view scene) const;
    std::string FindNextOfScene() const;
    void PrepareNext();
    void PlayNextOfScene();
    void RememberPlace();
    platform::SoundSource& Current() const { return *channels_[currentMusicChannel]; }

    std::shared_ptr<AudiosListScriptable> soundEffects, musicAudios;
    std::shared_ptr<SceneMusicLinkScriptable> sceneMusic;  // these three are never missing
    bool soundEnabled = true, musicEnabled = true, isLoading_ = false;
    float soundVolume = 1, musicVolume = 1, generalVolume = 1;
    platform::Ref<platform::SoundSource> channels_[2];
    std::set<std::pair<std::string, float>> begunNow_;  // the sounds of this frame, with their delay
    std::string pieces_[2];                             // what each channel plays, or played last
    std::vector<std::string> heard_;                    // every piece so far, the last one first
    std::map<std::string, float> leftAt_;               // seconds, by piece
    std::shared_ptr<platform::Sound> next_;             // after the current one
    bool isNextChosen_ = false;
    int currentMusicChannel = 0;
    float currentMusicClipVolume = 1;
};
