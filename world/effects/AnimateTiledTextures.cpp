#include "world/effects/AnimateTiledTextures.h"

#include "platform/render/SpriteRenderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

COMPONENT(AnimateTiledTextures, columns, rows, framesPerSecond)

void AnimateTiledTextures::Start() {
    if (columns < 1 || rows < 1 || framesPerSecond <= 0) return;
    CallRepeatedly(0, 1 / framesPerSecond, [this] {
        index = (index + 1) % (columns * rows);
        const vec2 one(1 / float(columns), 1 / float(rows));
        const int row = rows - 1 - index / columns;
        GetObject().NeedComponent<SpriteRenderer>().part = {float(index % columns) * one.x,
                                                            float(row) * one.y, one.x, one.y};
    });
}
