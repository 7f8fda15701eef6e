#include "ui/fashion/sets/UIModaSetCreationMakeupInfo.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(UIModaSetCreationMakeupInfo)

void UIModaSetCreationMakeupInfo::Init(platform::Ref<platform::SceneObject> home) {
    UNBUILT;
}
void UIModaSetCreationMakeupInfo::Init(platform::Ref<platform::SceneObject> destination,
                                       const DAO::Moda_makeup_data& makeup) {
    UNBUILT;
}
void UIModaSetCreationMakeupInfo::Hide() {
    UNBUILT;
}
void UIModaSetCreationMakeupInfo::Clear() {
    UNBUILT;
}
