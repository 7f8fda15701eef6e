#include "characters/animation/CharacterAnimationEventsHandler.h"

#include "characters/animation/CarriedMonitor.h"
#include "characters/animation/ConsolePlay.h"
#include "characters/animation/HoldsProp.h"
#include "characters/animation/Props.h"
#include "characters/avatar/BipedBones.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "characters/content/music/BaseMusicState.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/visitors/AI_Mom.h"
#include "characters/states/social/BasePlayerInteractionState.h"
#include "characters/states/visits/PlayerGiveMonitorState.h"
#include "characters/states/visits/PlayerStealPC.h"
#include "data/tables/Savegame.h"
#include "platform/animation/Animator.h"
#include "platform/render/Model.h"
#include "platform/render/ModelRenderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/FoodDAO.h"
#include "world/furnishing/BoxPresent.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/computer/THeadphone.h"
#include "world/objects/computer/TMonitor.h"
#include "world/objects/consoles/TMobile.h"
#include "world/objects/furniture/TFreezer.h"
#include "world/objects/furniture/TShelvesBooks.h"
#include "world/places/PrizeGiveAway.h"

using namespace platform;
using Handler = CharacterAnimationEventsHandler;

COMPONENT(CharacterAnimationEventsHandler, player, customizer)

void Handler::Start() {
    if (!player) player = GetObject().FindComponentAbove<PlayerStateManager>();
    if (!customizer) customizer = GetObject().FindComponentAbove<PlayerCustomizer>();
}

void Handler::OnAnimationEvent(std::string_view name, std::string_view value) {
    using Operation = void (Handler::*)();
#define MARK(operation) {#operation, &Handler::operation}
    static const std::map<std::string_view, Operation> operations = {
        MARK(OnAnimationEventGrabPad),
        MARK(OnAnimationEventGrabPadCopy),
        MARK(OnAnimationEventLeavePad),
        MARK(OnAnimationEventLeavePadCopy),
        MARK(OnAnimationEventGrabiPad),
        MARK(OnAnimationEventGrabiPadCopy),
        MARK(OnAnimationEventLeaveiPad),
        MARK(OnAnimationEventLeaveiPadCopy),
        MARK(OnAnimationGrabPortable),
        MARK(OnAnimationGrabPortableCopy),
        MARK(OnAnimationLeavePortable),
        MARK(OnAnimationEventLeavePortableCopy),
        MARK(EventGrabMandoPC),
        MARK(EventLeaveMandoPC),
        MARK(OnAnimationGrabBook),
        MARK(OnAnimationLeaveBook),
        MARK(OnAnimationGrabMobile),
        MARK(OnAnimationLeaveMobile),
        MARK(OnAnimationOpenFreezer),
        MARK(OnAnimationShutFreezer),
        MARK(OnAnimationCloseFreezer),
        MARK(OnAnimationAttachDish),
        MARK(OnAnimationEmptyDish),
        MARK(OnAnimationDetachDish),
        MARK(OnAnimationAttachDrink),
        MARK(OnAnimationDetachDrink),
        MARK(OnAnimationPassInstrument),
        MARK(OnAnimationPutOnHeadphones),
        MARK(OnAnimationTakeOffHeadphones),
        MARK(OnAnimationEventOpenBox),
        MARK(EventHideArrow),
        MARK(OnPrizeRecieved),
        MARK(OnAnimationEventGrapMonitor),
        MARK(OnAnimationEventDropMonitor),
        MARK(OnShowGift),
        MARK(OnHideGift),
        MARK(OnTakeWhatIsOffered),
        MARK(EventAnimationShowPurse),
        MARK(EventAnimationHidePurse),
        MARK(ShowLevelupFX),
        MARK(AnimationEvent_ModaPresentationIn),
        MARK(AnimationEvent_ModaPresentationIn_FX),
    };
#undef MARK
    if (name == "PlayFaceAnimation") return PlayFaceAnimation(value);
    if (const auto found = operations.find(name); found != operations.end()) (this->*found->second)();
}

template <class Thing>
Thing* Handler::UsedThing() const {
    return player ? dynamic_cast<Thing*>(player->currentObject.Get()) : nullptr;
}
Node Handler::Hand(Node BipedBones::* which) const {
    const BipedBones* bones = player ? player->GetBipedbones() : nullptr;
    return bones ? bones->*which : nullptr;
}

// ---- Gamepads, tablets, handhelds.

void Handler::Tell(void (ConsolePlay::*operation)(PlayerStateManager&)) const {
    const TObject* thing = UsedThing<TObject>();
    if (ConsolePlay* console = thing ? thing->GetObject().GetComponent<ConsolePlay>() : nullptr)
        (console->*operation)(*player);
}
void Handler::Tell(void (ConsolePlay::*operation)()) const {
    const TObject* thing = UsedThing<TObject>();
    if (ConsolePlay* console = thing ? thing->GetObject().GetComponent<ConsolePlay>() : nullptr)
        (console->*operation)();
}

void Handler::OnAnimationEventGrabPad() {
    Tell(&ConsolePlay::Grab);
}
void Handler::OnAnimationEventGrabPadCopy() {
    Tell(&ConsolePlay::GrabCopy);
}
void Handler::OnAnimationEventLeavePad() {
    Tell(&ConsolePlay::Leave);
}
void Handler::OnAnimationEventLeavePadCopy() {
    Tell(&ConsolePlay::LeaveCopy);
}
void Handler::OnAnimationEventGrabiPad() {
    Tell(&ConsolePlay::GrabIpad);
}
void Handler::OnAnimationEventGrabiPadCopy() {
    Tell(&ConsolePlay::GrabIpadCopy);
}
void Handler::OnAnimationEventLeaveiPad() {
    Tell(&ConsolePlay::LeaveNonPad);
}
void Handler::OnAnimationEventLeaveiPadCopy() {
    Tell(&ConsolePlay::LeaveTabletCopy);
}
void Handler::OnAnimationGrabPortable() {
    Tell(&ConsolePlay::GrabPortable);
}
void Handler::OnAnimationGrabPortableCopy() {
    Tell(&ConsolePlay::GrabPortableCopy);
}
void Handler::OnAnimationLeavePortable() {
    Tell(&ConsolePlay::LeaveNonPad);
}
void Handler::OnAnimationEventLeavePortableCopy() {
    Tell(&ConsolePlay::LeavePortableCopy);
}

// ---- Props of the scene.

void Handler::EventGrabMandoPC() {
    Props::GiveBack(goMandoPC);
    goMandoPC = Props::Take("mando", Hand(&BipedBones::padBone));
}
void Handler::EventLeaveMandoPC() {
    Props::GiveBack(goMandoPC);
}
void Handler::OnShowGift() {
    Props::GiveBack(flowers);
    // Whoever has just been called off still raises the hand a little, and would keep the flowers.
    if (player && player->currentStateEnum != EPlayerStates::PS_Gift) return;
    flowers = Props::Take("flowers", Hand(&BipedBones::handBoneR), Props::flowers);
}
void Handler::OnHideGift() {
    Props::GiveBack(flowers);
}
void Handler::OnTakeWhatIsOffered() {
    const auto* together = player ? dynamic_cast<BasePlayerInteractionState*>(player->currentState) : nullptr;
    const Node hand = Hand(&BipedBones::handBoneL);
    if (!together || !together->targetPlayer || !hand) return;
    for (HoldsProp* offered : together->targetPlayer->GetObject().FindComponents<HoldsProp>())
        offered->PassTo(*hand);
}
void Handler::EventAnimationShowPurse() {
    Props::GiveBack(goPurse);
    goPurse = Props::Take("purse", Hand(&BipedBones::handBoneL), Props::purse);
}
void Handler::EventAnimationHidePurse() {
    Props::GiveBack(goPurse);
}

// ---- Things of the house.

void Handler::OnAnimationGrabBook() {
    if (TShelvesBooks* shelf = UsedThing<TShelvesBooks>()) shelf->SetBookToPlayer(player);
}
void Handler::OnAnimationLeaveBook() {
    if (TShelvesBooks* shelf = UsedThing<TShelvesBooks>()) shelf->RestoreBook();
}
void Handler::OnAnimationGrabMobile() {
    if (TMobile* phone = UsedThing<TMobile>()) phone->SetToPlayer(player);
}
void Handler::OnAnimationLeaveMobile() {
    if (TMobile* phone = UsedThing<TMobile>()) phone->LeaveMobile();
}

void Handler::PassHeadphones(bool areComingOff) const {
    const auto areTheirs = [this](const THeadphone& one) { return one.GetWearer() == player; };
    if (THeadphone* headphones = FindThing<THeadphone>(areTheirs)) headphones->Pass(areComingOff);
}
void Handler::OnAnimationPutOnHeadphones() {
    PassHeadphones(false);
}
void Handler::OnAnimationTakeOffHeadphones() {
    PassHeadphones(true);
}
void Handler::OnAnimationPassInstrument() {
    if (auto* music = player ? dynamic_cast<BaseMusicState*>(player->currentState) : nullptr)
        music->PassInstrument();
}

static void TellDoor(const TObject* thing, std::string_view trigger) {
    if (Animator* door = thing ? thing->GetObject().FindComponent<Animator>() : nullptr)
        door->SetTrigger(trigger);
}
void Handler::OnAnimationOpenFreezer() {
    TellDoor(UsedThing<TObject>(), "open");
}
void Handler::OnAnimationShutFreezer() {
    TellDoor(UsedThing<TObject>(), "close");
}
void Handler::OnAnimationCloseFreezer() {
    OnAnimationShutFreezer();
    if (player && player->isFriend) player->EndAction(EPlayerActions::PA_UseFreezer);
}

static void Clear(Node& held) {
    if (held) held->Destroy();
    held = nullptr;
}
static void Serve(Node& held, const std::string& dish, const Node& hand) {
    Clear(held);
    if (!dish.empty() && hand) held = World::Get().Instantiate(dish, hand.Get());
}
// Puts a dish into the person's hand. It looks like the chosen food, or like `cooked` if none was chosen.
void Handler::OnAnimationAttachDish() {
    const TFreezer* fridge = UsedThing<TFreezer>();
    if (!fridge) return;
    Serve(copydish, fridge->dish, Hand(&BipedBones::handBoneR));
    if (ModelRenderer* plate = copydish ? copydish->FindComponent<ModelRenderer>() : nullptr)
        plate->SetModel(
            Model::Load(player->foodToEat ? FoodDAO::GetFoodModel(*player->foodToEat) : fridge->cooked));
}
void Handler::OnAnimationEmptyDish() {
    if (!copydish) return;  // this movement also ends a drink, which has no plate
    if (const TFreezer* fridge = UsedThing<TFreezer>())
        Serve(copydish, fridge->dish, Hand(&BipedBones::handBoneR));
}
void Handler::OnAnimationDetachDish() {
    Clear(copydish);
}
void Handler::OnAnimationAttachDrink() {
    if (const TFreezer* fridge = UsedThing<TFreezer>())
        Serve(copydrink, fridge->drink, Hand(&BipedBones::handBoneR));
}
void Handler::OnAnimationDetachDrink() {
    Clear(copydrink);
}
void Handler::OnAnimationEventOpenBox() {
    if (Game::instance && Game::instance->box) Game::instance->box->Open();
}

// For a visitor who shoots an arrow at the computer. The game sends no such visitor: its arrows come from
// outside, and `ArrowPrefabsEventListener` decides what they do.
void Handler::EventHideArrow() {
    TComputer* computer = UsedThing<TComputer>();
    const Ref<Engine> engine = Engine::Get();
    if (!computer || !engine || !engine->savegameData) return;
    const float left = computer->GetRemainingLifetime(), repair = computer->GetLifeTimeRepair();
    std::int64_t& times = engine->savegameData->Arrow_times;
    if (left < repair || times > 2)
        computer->SetRemainingLifetime(0);
    else if (times < 2)
        computer->SetRemainingLifetime(std::min(times == 0 ? repair : repair / 2, left));
    ++times;
    if (SceneObject* arrow = GetObject().Find("arrow_flecha")) arrow->SetActive(false);
}

// ---- Prizes, and the monitor that mom takes away or brings back.

void Handler::OnPrizeRecieved() {
    const auto* ceremony =
        Game::instance ? dynamic_cast<PrizeGiveAway*>(Game::instance->place.Get()) : nullptr;
    if (!ceremony || ceremony->prize >= ceremony->prizes.size()) return;
    if (const Node& prize = ceremony->prizes[ceremony->prize]) prize->SetActive(true);
}

void Handler::OnAnimationEventGrapMonitor() {
    const auto* theft = player ? dynamic_cast<PlayerStealPC*>(player->currentState) : nullptr;
    if (!theft || !theft->activeMonitor) return;
    CarriedMonitor::PickUp(*player, theft->activeMonitor->GetObject());
    theft->activeMonitor->GetObject().SetActive(false);
    if (AI_Mom* mother = player->GetObject().GetComponent<AI_Mom>())
        mother->monitorToSteal = theft->activeMonitor;
}
void Handler::OnAnimationEventDropMonitor() {
    const auto* gift = player ? dynamic_cast<PlayerGiveMonitorState*>(player->currentState) : nullptr;
    if (!gift || !gift->activeMonitor) return;
    gift->activeMonitor->GetObject().SetActive(true);
    CarriedMonitor::PutDown(*player, &gift->activeMonitor->GetObject());
}

// ---- Effects and faces.

static void Show(const Node& effect) {
    if (effect) effect->SetActive(true);
}
void Handler::ShowLevelupFX() {
    if (player) Show(player->goLevelUp);
}
void Handler::AnimationEvent_ModaPresentationIn() {
    if (player) player->AnimationEvent_ModaPresentationIn();
}
void Handler::AnimationEvent_ModaPresentationIn_FX() {
    if (player) Show(player->goModaStartPresentation);
}
void Handler::PlayFaceAnimation(std::string_view name) {
    const Ref<Animator> face = customizer ? customizer->GetAnimatorExpression() : nullptr;
    if (face && face->HasState(name)) face->Play(name);
}
