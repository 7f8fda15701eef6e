#include "characters/people/visitors/AI_MomInHouse.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(AI_MomInHouse, AI_Base)

void AI_MomInHouse::Init() {
    UNBUILT;
}
void AI_MomInHouse::GoClean() {
    UNBUILT;
}
platform::Routine AI_MomInHouse::cUpdate(platform::Ref<AI_MomInHouse>) {
    return UNBUILT;
}
platform::Routine AI_MomInHouse::cStep(platform::Ref<AI_MomInHouse>) {
    return UNBUILT;
}
