#include "tools/debug/CheckProgressVideo.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(CheckProgressVideo)

void CheckProgressVideo::LoadSaveGame() {
    UNBUILT;
}
void CheckProgressVideo::ParseVideo() {
    UNBUILT;
}
void CheckProgressVideo::Update() {
    UNBUILT;
}
