// A ghost that flies through the house now and then.
#pragma once
#include <vector>

#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class PlayerSoundManager;
namespace platform {
class Light;
}

class GhostMoveDemo : public platform::Component {
public:
    void Start() override;
    void Update() override;
    void newpath();
    void startmove();

    std::vector<Node> paths;  // their children are the points
    Node ghost;
    platform::Ref<PlayerSoundManager> sound;
    float speed = 1;                                      // a second
    float min_time_disapear = 5, max_time_disapear = 15;  // seconds
    platform::Ref<platform::Light> ghost_light;
    float min_light_intensity = 1.4f, max_light_intensity = 2.2f, interval_light_change_intensity = 0.2f;
    float last_time_change = 0;

private:
    platform::Routine Fly(Node path);
};
