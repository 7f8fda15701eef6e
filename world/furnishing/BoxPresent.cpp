#include "world/furnishing/BoxPresent.h"

#include "characters/avatar/BipedBones.h"
#include "characters/machine/ElbowRoom.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/animation/Animator.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/space/Collider.h"
#include "platform/space/NavAgent.h"
#include "platform/space/NavMesh.h"
#include "services/interface/Ui.h"
#include "services/messages/EventMessagingManager.h"
#include "services/messages/Messages.h"
#include "services/sound/SoundManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/scene/Game.h"
#include "world/furnishing/ItemsAssigner.h"
#include "world/furnishing/ObjectFloor.h"
#include "world/furnishing/Placing.h"
#include "world/objects/HouseRules.h"

COMPONENT(BoxPresent, mycollider, animator, trDummy, goChasFX, fXAppear, fxDissapear)

static constexpr float untilShown = 0.1f, shownFor = 1.5f, flightTime = 0.8f;  // seconds
static constexpr float flightHeight = 0.7f;  // metres above the straight way

static DeliverySystem& GetDeliveries() {
    return *Engine::Get()->deliverySystem;
}

void BoxPresent::Start() {
    home_ = GetObject().GetPosition();
    ResetBox();
}

void BoxPresent::ResetBox() {
    itemShown = didEnd = false;
    step_ = nullptr;
    flight_.age = -1;
    // Only lent things go back half unpacked, and what one sees of them is a copy.
    if (goItem) Game::instance->itemsAssigner->DisposeFactoyItem(std::exchange(goItem, nullptr));
    SetClickable(false);
    if (animator) animator->GetObject().SetLocalScale(0);
}

void BoxPresent::SetClickable(bool flag) {
    if (mycollider) mycollider->SetEnabled(flag);
    if (auto* const onTheFloor = GetObject().GetComponent<platform::NavObstacle>())
        onTheFloor->SetEnabled(flag);
}

platform::vec3 BoxPresent::FindRoom() const {
    using platform::vec3;
    constexpr float aside = .8f, onFloor = .15f;  // metres
    for (const vec3 way : {vec3(0), vec3(1, 0, 0), vec3(-1, 0, 0), vec3(0, 0, 1), vec3(0, 0, -1)}) {
        const vec3 place = home_ + aside * way;
        if (IsFreeOfPeople(place) && (way == vec3(0) || platform::NavMesh::Nearest(place, onFloor)))
            return place;
    }
    return home_;
}

void BoxPresent::Land() {
    GetObject().SetPosition(FindRoom());
    MakeAppear();
}

void BoxPresent::MakeAppear() {
    itemShown = didEnd = false;
    step_ = nullptr;
    if (animator) {
        animator->GetObject().SetLocalScale(1);
        animator->Play("anim_box_in");
    }
    Show(goChasFX, false);
    Show(fxDissapear, false);
    Show(fXAppear, false);  // off first, so that the effect starts again
    Show(fXAppear, true);
    SetClickable(true);
    SoundManager::playSound("received_present");
}

void BoxPresent::Open() {
    if (step_) return;  // it is opening already
    Ui::Withdraw(News::EType::NEW_PRODUCT_ARRIVE);
    SoundManager::playSound("unbox_present");
    if (animator) animator->Play("anim_box_open");
    SetClickable(false);
    nextStep_ = untilShown;
    step_ = &BoxPresent::ShowItem;
}

// A parcel opens in several steps. They have their own clock, so that a pause can stop them at any moment.
void BoxPresent::Update() {
    if (!Game::instance || Game::instance->loading || !Engine::Get()) return;
    const bool paused = Engine::Get()->game_paused;
    if (animator) animator->speed = paused ? 0 : 1;
    if (paused) return;
    if (flight_.age >= 0 && goItem) {
        flight_.age += platform::Time::Delta();
        const float t = std::min(flight_.age / flight_.seconds, 1.f), eased = t * t * (3 - 2 * t);
        const platform::vec3 overFurniture(0, flightHeight * 4 * eased * (1 - eased), 0);
        goItem->SetPosition(glm::mix(flight_.from, flight_.to, eased) + overFurniture);
        goItem->SetTurn(glm::slerp(flight_.turnFrom, flight_.turnTo, eased));
        goItem->SetLocalScale(glm::mix(flight_.scaleFrom, flight_.scaleTo, eased));
        if (t == 1) flight_.age = -1;
    }
    if (!step_ || (nextStep_ -= platform::Time::Delta()) > 0) return;
    const auto step = std::exchange(step_, nullptr);
    (this->*step)();
}

void BoxPresent::ShowItem() {
    if (!Game::instance || Game::instance->player.empty()) return;
    if (!GetDeliveries().currentItem) {
        if (animator) animator->Play("anim_box_out");
        Show(fxDissapear, true);
        return;
    }
    FindItem();
    const PlayerStateManager& player = HouseRules::GetPlayer();
    if (player.currentStateEnum == EPlayerStates::PS_BoxOpen && player.GetBipedbones())
        trDestiny = player.GetBipedbones()->handBoneL;

    GetDeliveries().state = 1;
    itemShown = true;
    if (!goItem) {
        platform::LogInfo("Box Present -> hiding box, no currentItemType");
        if (animator) animator->Play("anim_box_out");
        Show(fxDissapear, true);
        Finish();
        return;
    }
    Show(goChasFX, true);
    goItem->SetActive(true);
    if (trDummy) Placing::PutAt(*goItem, *trDummy);
    goItem->SetLocalPosition({0, IsSmall() ? 0.15f : 0, 0});
    goItem->SetLocalScale(IsSmall() ? 2 : 0.5f);
    nextStep_ = shownFor;
    step_ = &BoxPresent::Hide;
}

void BoxPresent::Hide() {
    if (animator) animator->Play("anim_box_out");
    Show(fxDissapear, true);
    if (!goItem) return Finish();  // nothing flies out, because a better thing stands in its place already
    goItem->SetParent(Game::instance->GetObject());
    StartFlight(flightTime);
    nextStep_ = flightTime + 0.01f;
    step_ = &BoxPresent::Finish;
}

void BoxPresent::StartFlight(float seconds) {
    // If there is no place to fly to, the thing stays where it is.
    const platform::SceneObject& to = trDestiny ? *trDestiny : *goItem;
    flight_ = {goItem->GetPosition(),
               to.GetPosition(),
               goItem->GetTurn(),
               to.GetTurn(),
               goItem->GetLocalScale().x,
               1,
               0,
               seconds};
}

void BoxPresent::Finish() {
    SetClickable(false);
    flight_.age = -1;
    const auto* const floor = trDestiny ? trDestiny->FindComponentAbove<ObjectFloor>() : nullptr;
    PlayerStateManager& player = HouseRules::GetPlayer();
    const bool isHeld = goItem && player.currentStateEnum == EPlayerStates::PS_BoxOpen && HandToFilm(player);
    if (goItem && !isHeld && IsSmall()) Game::instance->itemsAssigner->DisposeFactoyItem(goItem);
    if (exactPlace_) exactPlace_->Destroy();
    exactPlace_ = nullptr;
    Install();
    GetDeliveries().FinishDelivery(floor && floor->floor > 0);
    goItem = nullptr;
    didEnd = true;
    EventMessagingManager::TriggerEvent(EventOpenBox());
}
