#include "minigames/catwalk/ModaMinigamePasarela2.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(ModaMinigamePasarela2, pasarela_scenario, start_point, end_point)

void ModaMinigamePasarela2::Awake() {
    UNBUILT;
}
void ModaMinigamePasarela2::EnablePasarela(platform::Ref<ModaPlayerView>, platform::Ref<PlayerSoundManager>) {
    UNBUILT;
}
void ModaMinigamePasarela2::finishPose(int) {
    UNBUILT;
}
void ModaMinigamePasarela2::DisablePasarela() {
    UNBUILT;
}
