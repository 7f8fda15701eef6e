// A catwalk on which the model stops at several points.
#pragma once
#include <vector>

#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class ModaPlayerView;

class ModaMinigamePasarela : public platform::Component {
public:
    void Awake() override;
    void EnablePasarela(platform::Ref<ModaPlayerView> _playerModel);
    void CheckModelState();
    void GotoPose();
    void setAnimatorSpeed(float speed);
    void finishPose(int score);
    void goingBack();
    void DisablePasarela();
    void EndPose(int score);

    Node cam, cam2, cam3, cam4, pasarela_scenario;
    std::vector<Node> origin_points_list;
    Node start_point;
    std::vector<Node> pose_points;
    Node end_point;
    int currentPose = 0;
    platform::Ref<ModaPlayerView> playerModel;
};
