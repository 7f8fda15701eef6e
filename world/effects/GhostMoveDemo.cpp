#include "world/effects/GhostMoveDemo.h"

#include "platform/core/Random.h"
#include "platform/core/Time.h"
#include "platform/render/Light.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "services/sound/PlayerSoundManager.h"

using namespace platform;

COMPONENT(GhostMoveDemo, paths, ghost, sound, speed, min_time_disapear, max_time_disapear, ghost_light,
          min_light_intensity, max_light_intensity, interval_light_change_intensity)

void GhostMoveDemo::Start() {
    newpath();
}

void GhostMoveDemo::newpath() {
    if (sound) sound->stopSound("fantasma");
    ghost->SetActive(false);
    CallLater(Random::Looks().Range(min_time_disapear, max_time_disapear), [this] { startmove(); });
}

void GhostMoveDemo::startmove() {
    if (paths.empty()) return;
    const Node path = paths[Random::Looks().Index(paths.size())];
    ghost->SetPosition(path->GetChildren().at(0)->GetPosition());
    ghost->SetActive(true);
    if (sound) sound->playSound("fantasma");
    StartRoutine(Fly(path));
}

Routine GhostMoveDemo::Fly(Node path) {
    for (std::size_t next = 1; next < path->GetChildren().size();) {
        const vec3 from = ghost->GetPosition(), to = path->GetChildren()[next]->GetPosition();
        const float left = glm::distance(from, to), step = speed * Time::Delta();
        if (left > step) ghost->LookAt(to);
        ghost->SetPosition(left > step ? glm::mix(from, to, step / left) : to);
        next += left <= step;
        co_await NextFrame();
    }
    newpath();
}

void GhostMoveDemo::Update() {
    const auto now = float(Time::Now());
    if (!ghost_light || !ghost->IsActiveSelf() || now - last_time_change <= interval_light_change_intensity)
        return;
    ghost_light->power = Random::Looks().Range(min_light_intensity, max_light_intensity);
    last_time_change = now;
}
