// Places in a scene that people go to.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

class ActionPositions : public platform::Component {
public:
    platform::Ref<platform::SceneObject> trStartingPlayer, trDoorEntrance, trDanceFloor, trDiscoIdle;
};
