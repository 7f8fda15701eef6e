// Plays any arcade game without a house around it, and notes whether it was won: with the points that a
// seller at a fair asks for, or what else is a good game.
#pragma once
#include <string_view>

#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

namespace platform {
class Label;
class Toggle;
}  // namespace platform

class ArcadeSheet : public platform::Component {
public:
    void Awake() override;

    Node stage, menu;
    platform::Ref<platform::Label> result;
    platform::Ref<platform::Toggle> robot;  // plays instead

private:
    void Play(std::string_view name, float pointsToWin);
};
