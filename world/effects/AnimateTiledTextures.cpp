#include "world/effects/AnimateTiledTextures.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(AnimateTiledTextures, columns, rows, framesPerSecond)

void AnimateTiledTextures::Start() {
    UNBUILT;
}
