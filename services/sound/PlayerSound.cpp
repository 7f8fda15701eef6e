#include "services/sound/PlayerSound.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/sound/SoundSource.h"

COMPONENT(PlayerSound, ac)

void PlayerSound::OnEnable() {
    UNBUILT;
}
void PlayerSound::OnDisable() {
    UNBUILT;
}
