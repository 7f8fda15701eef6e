#include "simulation/engine/AppPausedAutoSave.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(AppPausedAutoSave)

void AppPausedAutoSave::OnFocus(bool focused) {
    UNBUILT;
}
void AppPausedAutoSave::OnPause(bool paused) {
    UNBUILT;
}
