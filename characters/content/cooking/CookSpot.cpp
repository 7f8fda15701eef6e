#include "characters/content/cooking/CookSpot.h"

#include "characters/content/video/VideoOrder.h"
#include "characters/machine/BasePlayerState.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/SceneObject.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/rooms/CocinaSpots.h"

Character* CookSpot::User() const {
    if (plan_.colaboratorStartAction) return &plan_.colaboratorStartAction->isBeingUsed;
    return plan_.myCocinaStartAction ? &plan_.myCocinaStartAction->isBeingUsed : nullptr;
}

bool CookSpot::Take(const CocinaStateData& plan, bool automatic) {
    plan_ = plan;
    Character& user = *User();
    if (user && user != &cook_ && Loader::IsInHouse()) {
        if (GivesWayTo(*user, automatic)) {
            plan_ = {};
            BasePlayerState::ForceEndState(cook_);
            return false;
        }
        BasePlayerState::ForceEndState(*user);
    }
    user = &cook_;
    place_ = plan.colaboratorStartAction ? Node(plan.colaboratorStartAction->GetObject())
                                         : plan.myCocinaStartAction->positionActive;
    return true;
}

bool CookSpot::GivesWayTo(PlayerStateManager& other, bool automatic) const {
    if (!automatic) return !cook_.IsMainPlayer();
    return cook_.isFriend ||
           (!cook_.IsMainPlayer() && (VideoOrder::VideoOf(other) || !VideoOrder::VideoOf(cook_)));
}

bool CookSpot::IsLost() const {
    const Character* const user = User();
    return user && *user && *user != &cook_;
}

void CookSpot::Leave() {
    if (Character* const user = User(); user && *user == &cook_) *user = nullptr;
    if (plan_.colaboratorStartAction)
        if (const auto engine = Engine::Get())
            engine->objectsLoader->ReturnAndSetFreeCocinaSeat_Collaborator(&cook_);
    plan_ = {};
    place_ = nullptr;
}
