// Takes the portraits that assets/ lack: every make-up, each on somebody else, and the two that one chooses
// between when one begins.
#pragma once
#include "platform/core/Ref.h"
#include "platform/core/Routine.h"

namespace platform {
class Camera;
}

platform::Routine TakePortraits(platform::Ref<platform::Camera> camera);
