// The catwalk: the model walks it once, and poses at its end. It stands in the scene of a hall, which the
// dressing room adds to itself, and is only seen during the walk.
#pragma once
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class Extras;
class ModaPlayerView;
class PlayerSoundManager;

class ModaMinigamePasarela2 : public platform::Component {
public:
    void Awake() override;
    void EnablePasarela(platform::Ref<ModaPlayerView> _playerModel, platform::Ref<PlayerSoundManager> _sound);
    void finishPose(int score);  // of so many rings that were hit
    void DisablePasarela();

    Node pasarela_scenario, start_point, end_point;
    std::vector<platform::Ref<Extras>> audience;

private:
    void PlayAround(std::string_view name) const;
    platform::Ref<PlayerSoundManager> sound;
    platform::Ref<ModaPlayerView> muneco;
};
