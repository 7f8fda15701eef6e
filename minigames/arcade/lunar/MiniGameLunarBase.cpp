#include "minigames/arcade/lunar/MiniGameLunarBase.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(MiniGameLunarBase, multiplicator, referenceText)

void MiniGameLunarBase::Init() {
    UNBUILT;
}
void MiniGameLunarBase::OnCollisionEnter2D(const platform::Collision2D&) {
    UNBUILT;
}
