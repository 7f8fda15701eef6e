/*
 * Leads the model from a random entrance over the start point to one pose point after another.
 * CheckModelState drives this: GoTo calls it on arrival, and it sends the model on with itself as
 * the next callback. EnablePasarela must come first, because it stores the model that the other
 * steps move.
 */
#include "minigames/catwalk/ModaMinigamePasarela.h"

#include "minigames/catwalk/ModaMinigameController.h"
#include "minigames/catwalk/ModaPlayerView.h"
#include "platform/core/Random.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"

using namespace platform;
using enum EModaMinigameModelState;

COMPONENT(ModaMinigamePasarela, cam, cam2, cam3, cam4, pasarela_scenario, origin_points_list, start_point,
          pose_points, end_point)

void ModaMinigamePasarela::Awake() {
    Show(cam, true);
    for (const Node& other : {cam2, cam3, cam4, pasarela_scenario}) Show(other, false);
}

void ModaMinigamePasarela::EnablePasarela(Ref<ModaPlayerView> _playerModel) {
    Show(pasarela_scenario, true);
    playerModel = std::move(_playerModel);
    playerModel->Warp(
        origin_points_list.at(Random::Shared().Index(origin_points_list.size()))->GetPosition());
    playerModel->GoTo(start_point->GetPosition(), Starting, [this] { CheckModelState(); });
}

// With three pose points, arrivals raise currentPose to 1, 2 and 3 and launch the quick tests 0, 1
// and 2. The third arrival starts the pose instead of another walk.
void ModaMinigamePasarela::CheckModelState() {
    const int poses = int(pose_points.size());
    if (playerModel->currentState == Starting) {
        currentPose = 0;
        return GotoPose();
    }
    if (playerModel->currentState != GoingToPose) return;
    ++currentPose;
    if (currentPose <= poses) ModaMinigameController::instance->LaunchNextQTE(currentPose - 1);
    if (currentPose == poses) return playerModel->StartPose();
    GotoPose();
    playerModel->setSpeed(.3f);
}

// currentPose counts the points reached, so it is also the index of the next one. An index past
// the end throws.
void ModaMinigamePasarela::GotoPose() {
    playerModel->GoTo(pose_points.at(std::size_t(currentPose))->GetPosition(), GoingToPose,
                      [this] { CheckModelState(); });
}

void ModaMinigamePasarela::finishPose(int score) {
    playerModel->FinishPose(score, [this] { goingBack(); });
}

// There is no callback, so the result is shown at once, while the model is still walking to the
// end point.
void ModaMinigamePasarela::goingBack() {
    playerModel->GoTo(end_point->GetPosition(), GoingBack, {});
    ModaMinigameController::instance->pasarelaShowResult();
}

// The camera is chosen before CheckModelState, which may raise currentPose.
void ModaMinigamePasarela::EndPose(int) {
    Show(cam, false);
    Show(cam2, currentPose == 0);
    Show(cam3, currentPose == 1);
    Show(cam4, currentPose > 1);
    CheckModelState();
}

void ModaMinigamePasarela::DisablePasarela() {
    Show(pasarela_scenario, false);
}
