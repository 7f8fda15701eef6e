#include "services/startup/DownloadObb.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(DownloadObb)

void DownloadObb::Update() {
    UNBUILT;
}
