#include "minigames/catwalk/ModaMinigamePasarela.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(ModaMinigamePasarela, cam, cam2, cam3, cam4, pasarela_scenario, origin_points_list, start_point,
          pose_points, end_point)

void ModaMinigamePasarela::Awake() {
    UNBUILT;
}
void ModaMinigamePasarela::EnablePasarela(platform::Ref<ModaPlayerView>) {
    UNBUILT;
}
void ModaMinigamePasarela::CheckModelState() {
    UNBUILT;
}
void ModaMinigamePasarela::GotoPose() {
    UNBUILT;
}
void ModaMinigamePasarela::setAnimatorSpeed(float) {
    UNBUILT;
}
void ModaMinigamePasarela::finishPose(int) {
    UNBUILT;
}
void ModaMinigamePasarela::goingBack() {
    UNBUILT;
}
void ModaMinigamePasarela::DisablePasarela() {
    UNBUILT;
}
void ModaMinigamePasarela::EndPose(int) {
    UNBUILT;
}
