#include "characters/content/fashion/PlayerDyeingClothState.h"

#include "platform/core/Unbuilt.h"

void PlayerDyeingClothState::OnUpdate() {
    UNBUILT;
}
void PlayerDyeingClothState::OnEnterState() {
    UNBUILT;
}
void PlayerDyeingClothState::OnExitState() {
    UNBUILT;
}
float PlayerDyeingClothState::MaxTime() const {
    return UNBUILT;
}
platform::Routine PlayerDyeingClothState::Repositioning(platform::Ref<PlayerDyeingClothState>) {
    return UNBUILT;
}
