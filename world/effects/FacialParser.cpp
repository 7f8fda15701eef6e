#include "world/effects/FacialParser.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(FacialParser, AnimList)

void FacialParser::Awake() {
    UNBUILT;
}
