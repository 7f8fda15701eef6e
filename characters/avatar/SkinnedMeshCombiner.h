// Holds the skeleton of somebody's body. The pieces hang on it; an Animator beside it moves it.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}  // namespace platform

class SkinnedMeshCombiner : public platform::Component {
public:
    platform::Ref<platform::SceneObject> root;  // carries the BipedBones
};
