#include "services/utilities/HideOnPlay.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(HideOnPlay)

void HideOnPlay::Awake() {
    GetObject().SetActive(false);
}
