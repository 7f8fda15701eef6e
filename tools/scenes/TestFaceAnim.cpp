#include "tools/scenes/TestFaceAnim.h"

#include "characters/avatar/AvatarData.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(TestFaceAnim, customizer)

void TestFaceAnim::Start() {
    UNBUILT;
}
