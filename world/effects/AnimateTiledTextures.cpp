#include "world/effects/AnimateTiledTextures.h"

#include "platform/render/Material.h"
#include "platform/render/Renderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

COMPONENT(AnimateTiledTextures, columns, rows, framesPerSecond)

void AnimateTiledTextures::Start() {
    if (columns < 1 || rows < 1 || framesPerSecond <= 0) return;
    CallRepeatedly(0, 1 / framesPerSecond, [this] {
        index = (index + 1) % (columns * rows);
        const vec2 offset(float(index % columns) / float(columns), 1 - float(index / columns) / float(rows));
        GetObject().NeedComponent<Renderer>().GetSharedMaterial().SetOffset("_MainTex", offset);
    });
}
