#include "characters/people/behaviours/AI_FollowPlayer.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(AI_FollowPlayer, AI_Base)

void AI_FollowPlayer::Init() {
    UNBUILT;
}
platform::Routine AI_FollowPlayer::cUpdate(platform::Ref<AI_FollowPlayer>) {
    return UNBUILT;
}
platform::Routine AI_FollowPlayer::cStep(platform::Ref<AI_FollowPlayer>) {
    return UNBUILT;
}
