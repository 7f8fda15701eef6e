// Stands in for what the main loop calls and others are still building: a body of their own takes
// its place by itself. Delete a line when that is there, and the file when it is empty.
#include "platform/core/Unbuilt.h"
#include "platform/ui/Interface.h"

#define STAND_IN __attribute__((weak))
// clang-format off

namespace platform {

STAND_IN void Interface::Update() {}
STAND_IN void Interface::Draw(int, int) {}
STAND_IN void Interface::Close() {}

}  // namespace platform
