#include "ui/hud/NeedHint.h"

#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Game_balance.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Control.h"
#include "platform/ui/widgets/Follower.h"
#include "services/interface/Tutorial.h"
#include "services/startup/Loader.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/hud/HudRules.h"
#include "world/objects/FindThing.h"
#include "world/objects/HouseRules.h"
#include "world/objects/furniture/TBed.h"
#include "world/objects/furniture/TFreezer.h"

using namespace platform;

COMPONENT(NeedHint, stat, sign, button)

void NeedHint::Awake() {
    Listen(button->clicked, [this] {
        if (remedy_) remedy_->OnActionClicked(IsForFood() ? TFreezer::eat : TBed::rest);
    });
}

bool NeedHint::IsForFood() const {
    return stat == UIStatInfo::EStat::FOOD;
}

// Low, and nothing is being done about it.
bool NeedHint::IsWanted() const {
    const PlayerStateManager* const player = HudRules::RunningGame() ? HudRules::Player() : nullptr;
    if (!player || !player->vidstar || !Loader::IsInHouse()) return false;
    const auto& balance = *DAO::DAOExcel::Game_balance;
    const bool isFood = IsForFood();
    if (!isFood && HouseRules::WhyNotNow()) return false;
    const bool isLow = isFood ? player->vidstar->hunger() < float(balance.low_hunger->Value)
                              : player->vidstar->energy() < float(balance.low_energy->Value);
    return isLow && !player->IsOrderEnqueued(isFood ? EOrderActions::OA_Eat : EOrderActions::OA_Rest) &&
           HudRules::IsMainCameraActive() && !HudRules::IsSomethingOpen() && !Tutorial::IsRunning();
}

TActionObject* NeedHint::FindRemedy() const {
    const auto isSeen = [](TObject& thing) { return thing.IsActive() && thing.IsActiveByFloor(); };
    if (IsForFood()) return FindThing<TFreezer>(isSeen);
    return FindThing<TBed>(isSeen);
}

void NeedHint::Update() {
    if (!IsWanted())
        remedy_ = nullptr;
    else if (!remedy_ || !remedy_->IsActiveByFloor())
        remedy_ = FindRemedy();
    GetObject().NeedComponent<Follower>().target = remedy_ ? &remedy_->GetObject() : nullptr;
    if (bool(remedy_) == sign->GetObject().IsActiveSelf()) return;
    Show(sign, bool(remedy_));
    sign->scale = .3f;
    sign->ScaleTo(1);
}
