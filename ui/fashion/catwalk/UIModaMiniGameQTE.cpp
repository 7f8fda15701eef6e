#include "ui/fashion/catwalk/UIModaMiniGameQTE.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaMiniGameQTE)

UIModaMiniGameQTEPress* UIModaMiniGameQTE::NewQTE() {
    return UNBUILT;
}
