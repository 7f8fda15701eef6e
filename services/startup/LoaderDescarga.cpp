#include "services/startup/LoaderDescarga.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(LoaderDescarga)

void LoaderDescarga::Start() {
    UNBUILT;
}
