#include "services/sound/PlayerSound.h"

#include "platform/scene/ComponentType.h"
#include "platform/sound/SoundSource.h"
#include "simulation/engine/Engine.h"

COMPONENT(PlayerSound, ac)

void PlayerSound::OnEnable() {
    if (!ac) ac = GetObject().GetComponent<platform::SoundSource>();
    ListenWhileEnabled(Engine::eventGamePaused, [this] {
        if (ac && ac->IsPlaying()) ac->Pause();
    });
    ListenWhileEnabled(Engine::eventGameResumed, [this] {
        if (ac) ac->Resume();
    });
}
