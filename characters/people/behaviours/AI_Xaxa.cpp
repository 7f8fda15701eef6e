#include "characters/people/behaviours/AI_Xaxa.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(AI_Xaxa)

void AI_Xaxa::OnEnable() {
    UNBUILT;
}
platform::Routine AI_Xaxa::cUpdate(platform::Ref<AI_Xaxa>) {
    return UNBUILT;
}
