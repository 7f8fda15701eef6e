#include "characters/people/visitors/AI_Lover.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/states/social/BasePlayerInteractionState.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Decoration_item.h"
#include "data/tables/Friend_data.h"
#include "platform/core/Random.h"
#include "platform/scene/ComponentType.h"
#include "services/interface/Ui.h"
#include "services/texts/AnyKey.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/consoles/TConsole.h"

using namespace platform;

COMPONENT_FROM(AI_Lover, AI_Base)

namespace {

constexpr int greetings = 12;
}  // namespace

void AI_Lover::Init() {
    AI_Base::Init();
    Game::instance->loverReference = manager;
    constexpr float stay = 2.25f;  // game days
    Arrive(stay, true);
    friendReference = FriendData::GetByVidstar(manager->vidstarID);
}

void AI_Lover::Update() {
    constexpr float afterGreeting = .2f, longestPastime = .5f;  // game days
    if (IsGameStill()) return;
    exitNow = exitNow || !friendReference || friendReference->Relation != int(EFriendRelation::Married);
    if (IsLeaving()) return;
    const bool isAtLeisure = IsAtLeisure();
    if (isAtLeisure && manager->currentAction == EPlayerActions::PA_None && !onceSalutation) {
        if (!MeetsTheStarsEye()) return;
        onceSalutation = true;
        timeAction = afterGreeting;
        return GreetWithAPresent();
    }
    const float days = Engine::Get()->delta_time;
    if (isAtLeisure) {
        if (forceMove) return NewAction(true);
        timeAction -= days;
        if (timeAction <= 0) NewAction(false);
    } else if (IsBusy() && !dynamic_cast<BasePlayerInteractionState*>(manager->currentState)) {
        timeAction += days;
        if (timeAction > longestPastime) NewAction(false);
    }
}

void AI_Lover::NewAction(bool forceWalk) {
    if (IsDuo(manager->currentAction)) return;
    canDo.clear();
    timeAction = Random::Shared().Range(kMinTimeAction, kMaxTimeAction);
    if (forceWalk) return ForceWalk();
    TConsole* console = Game::instance->GetRealFreeConsole(manager.Get()).Get();
    TComputer* computer = Game::instance->GetRealFreeComputer(manager.Get()).Get();
    if (console) canDo.push_back(ECanDO::Console);
    if (computer) canDo.push_back(ECanDO::PC);
    timeAction = 0;
    if (canDo.empty()) return Stroll();
    if (canDo[Random::Shared().Index(canDo.size())] == ECanDO::PC)
        Order(EPlayerStates::PS_ComputerUse, EPlayerActions::PA_UseComputer, computer);
    else
        Order(EPlayerStates::PS_ConsoleUse, EPlayerActions::PA_UseConsole, console);
}

// The partner greets the star, and sometimes has bought clothes or a decoration with the player's money.
void AI_Lover::GreetWithAPresent() {
    if (!CanGreet() || Ui::IsTherePopupOrQueue()) return;
    const Ref<Engine> engine = Engine::Get();
    const int luck = Random::Shared().Range(1, 7);
    const float money = engine->Money();
    std::string text = AnyKey("_married_salutation_msg_", 1, greetings);
    if (luck == 1 && engine->PurchaseRandomCloth()) text = "_married_salutation_msg_cloth";
    if (luck == 2 && engine->PurchaseRandomDecoration()) text = "_married_salutation_msg_deco";
    Greet("_married_salutation_title",
          LocaleManager::getLiteral(text, "money", LocaleManager::formatMoney(money - engine->Money(), 0)));
}
