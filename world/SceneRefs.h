// How the things of the world hold people and places.
#pragma once
#include "platform/core/Ref.h"

namespace platform {
class Animator;
class Collider;
class SceneObject;
}  // namespace platform
class PlayerStateManager;

using Character = platform::Ref<PlayerStateManager>;
using Node = platform::Ref<platform::SceneObject>;  // a place with a facing, or a thing without a class
