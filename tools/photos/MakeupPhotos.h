// Takes a portrait of every make-up that lacks one, each on somebody else, and writes it into assets/.
#pragma once
#include "platform/core/Ref.h"
#include "platform/core/Routine.h"

namespace platform {
class Camera;
}

platform::Routine TakeMakeupPhotos(platform::Ref<platform::Camera> camera);
