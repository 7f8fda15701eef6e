// The catwalk: the model walks it once.
#pragma once
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class ModaPlayerView;
class PlayerSoundManager;

class ModaMinigamePasarela2 : public platform::Component {
public:
    void Awake() override;
    void EnablePasarela(platform::Ref<ModaPlayerView> _playerModel, platform::Ref<PlayerSoundManager> _sound);
    void finishPose(int score);
    void DisablePasarela();
    void destino() {}

    Node pasarela_scenario, start_point, end_point;
    platform::Ref<PlayerSoundManager> sound;
    platform::Ref<ModaPlayerView> muneco;
};
