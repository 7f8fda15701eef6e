#include "services/sound/PlayerSound.h"

#include "platform/scene/ComponentType.h"
#include "platform/sound/SoundSource.h"
#include "simulation/engine/Engine.h"

COMPONENT(PlayerSound, ac)

void PlayerSound::OnEnable() {
    paused_ = Engine::eventGamePaused.Subscribe([this] {
        if (ac && ac->IsPlaying()) ac->Pause();
    });
    resumed_ = Engine::eventGameResumed.Subscribe([this] {
        if (ac) ac->Resume();
    });
}
void PlayerSound::OnDisable() {
    paused_.End();
    resumed_.End();
}
