#include "tools/prototypes/PHCharacterDesigner.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(PHCharacterDesigner, root)

PHCharacterDesigner::Thing PHCharacterDesigner::Generate() {
    return UNBUILT;
}
PHCharacterDesigner::Thing PHCharacterDesigner::GenerateWithConfig(const Config& parts) {
    return UNBUILT;
}
PHCharacterDesigner::Thing PHCharacterDesigner::GenerateWithConfig(Thing character, const Config& parts) {
    return UNBUILT;
}
std::vector<platform::SceneObject*> PHCharacterDesigner::AddChilds(platform::SceneObject& of,
                                                                   std::vector<platform::SceneObject*> list) {
    return UNBUILT;
}
void PHCharacterDesigner::Start() {
    UNBUILT;
}
