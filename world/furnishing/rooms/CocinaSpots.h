// Where one cooks: the player's spot, and those of collaborators.
#pragma once
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class ObjectsLoaderCocina_StartAction : public platform::Component {
public:
    Node positionActive, positionPasive;
    Character isBeingUsed;
    void Aim(platform::SceneObject& webcam) const;  // as a video begins

    Node baseCameraPosition, microwaveCameraPosition, ovenCameraPosition, grillCameraPosition;
};

class ObjectsLoaderCocina_CollaboratorAction : public platform::Component {
public:
    Character isBeingUsed;
};
