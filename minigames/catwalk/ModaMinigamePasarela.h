// A catwalk with several points to pose at, each with a ring and a camera. No hall uses it yet.
#pragma once
#include <vector>

#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class ModaPlayerView;

class ModaMinigamePasarela : public platform::Component {
public:
    void Awake() override;
    void EnablePasarela(platform::Ref<ModaPlayerView> _playerModel);
    void finishPose(int score);
    void EndPose(int score);
    void DisablePasarela();

    Node cam, cam2, cam3, cam4, pasarela_scenario;
    std::vector<Node> origin_points_list;  // where one may come in
    Node start_point;
    std::vector<Node> pose_points;
    Node end_point;
    int currentPose = 0;  // points reached
    platform::Ref<ModaPlayerView> playerModel;

private:
    void CheckModelState();
    void GotoPose();
    void goingBack();
};
