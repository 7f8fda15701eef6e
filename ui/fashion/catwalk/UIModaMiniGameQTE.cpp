#include "ui/fashion/catwalk/UIModaMiniGameQTE.h"

#include "platform/core/Random.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "ui/fashion/catwalk/UIModaMiniGameQTEPress.h"

using namespace platform;

COMPONENT(UIModaMiniGameQTE, anchorsPositions, qtePress)

UIModaMiniGameQTEPress& UIModaMiniGameQTE::NewQTE() {
    if (currentQTE) currentQTE->Destroy();
    SceneObject& anchor = *anchorsPositions.at(Random::Shared().Index(anchorsPositions.size()));
    currentQTE = &World::Get().Instantiate(qtePress, &anchor);
    return currentQTE->NeedComponent<UIModaMiniGameQTEPress>();
}
