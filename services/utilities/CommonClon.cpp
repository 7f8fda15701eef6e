#include "services/utilities/CommonClon.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(CommonClon)

platform::Ref<CommonClon> CommonClon::instance;

void CommonClon::CheckAvailability() {
    UNBUILT;
}
void CommonClon::Check() {
    UNBUILT;
}
void CommonClon::Awake() {
    UNBUILT;
}
