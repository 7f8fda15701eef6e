#include "tools/beats/InstantiateNotas.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(InstantiateNotas, distancePerSec, levelSelected)

float InstantiateNotas::GetSongTime() const {
    return UNBUILT;
}
void InstantiateNotas::Start() {
    UNBUILT;
}
void InstantiateNotas::Update() {
    UNBUILT;
}
