#include "characters/people/behaviours/AI_Talk.h"

#include "characters/machine/EPlayerActions.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/guests/HouseParty.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/people/Visits.h"
#include "simulation/scene/AnybodyHere.h"
#include "simulation/stories/Story.h"
#include "world/objects/HouseRules.h"
#include "world/objects/people/TPlayer.h"

using namespace platform;
using enum EPlayerStates;

COMPONENT_FROM(AI_Talk, AI_Base)

static constexpr float patience = .5f;  // game days
// Visitors wait this many times longer if the player is busy.
static constexpr float atBusyHosts = 8;
static constexpr float longestWay = 10;  // seconds; after that, the visitor speaks from afar

void AI_Talk::Init() {
    AI_Base::Init();
    callback = {};
    end = once = asksAgain = false;
    timePassedUntilTalked = comes_ = 0;
    manager->EndAction();
    manager->ShowAlertSign();
}

void AI_Talk::Update() {
    if (!IsGameStill()) Step();
}

OrderQueue AI_Talk::OrderToHear() const {
    return {EOrderActions::OA_Talk, manager, Ref<TObject>(GetObject().FindComponent<TPlayer>()), true,
            ETalkSubject::None,     1};
}

bool AI_Talk::IsComing() {
    return IsAnybodyHere([](const PlayerStateManager& one) {
        const auto* const talk = dynamic_cast<const AI_Talk*>(one.currentAI.Get());
        return talk && talk->comes_ > 0;
    });
}

void AI_Talk::StartTalk() {
    if (std::exchange(once, true)) return;
    manager->HideAlertSign();
    if (Tutorial::IsActiveObjective(EObjective::SeleccionarColaborador_Video)) {
        Ui::ShowStats(manager->vidstar.Get());
        Tutorial::CompleteObjective(EObjective::SeleccionarColaborador_Video);
    } else if (const Ref<PlayerStateManager> player = GetPlayer()) {
        ComeCloser(*player);
        comes_ = longestWay;
        return;
    }
    callback.Raise();
}

void AI_Talk::ComeCloser(PlayerStateManager& player) {
    Approach(player, PS_Talk, EPlayerActions::PA_Talk_Interaction);
}

void AI_Talk::BeginWords() {
    if (std::exchange(comes_, 0.f) > 0) callback.Raise();
}

void AI_Talk::CancelTalk() {
    end = once = true;
    comes_ = 0;
    manager->HideAlertSign();
}

// Puts the visitor's offer off until tomorrow, because it is too late today or a party has begun here. Only a
// party keeps the visitor, who may be invited to it.
void AI_Talk::ComeAgainTomorrow() {
    CancelTalk();
    if (const Ref<Story> offer = std::exchange(manager->npcStory, nullptr))
        offer->AskTomorrow(timePassedUntilTalked);
    // A visitor who was hired meanwhile leaves, and begins to work.
    if (Game::instance->IsPartyOn() && !manager->isCollaborator) return HouseParty::Join(*manager);
    Visits::TellGone(*manager->vidstar, "visitor_tomorrow");
}

// True if the player shouldn't be interrupted for a talk, for example while making a video.
static bool IsTakenUp(const PlayerStateManager& player) {
    return player.currentStateEnum == PS_EnterHouse || player.currentStateEnum == PS_ExitHouse ||
           player.currentOrder == EOrderActions::OA_CreateVideo ||
           player.currentOrder == EOrderActions::OA_WaitVideo || IsInteraction(player.currentAction);
}

void AI_Talk::Ask() {
    const Ref<PlayerStateManager> player = GetPlayer();
    if (player && IsTakenUp(*player))
        player->EnqueueAction(OrderToHear());
    else
        StartTalk();
}

// False while the player sleeps, studies, films, is out or has a screen open: then visitors wait longer.
static bool CouldAnswer(const PlayerStateManager& player) {
    const EPlayerStates state = player.currentStateEnum;
    return player.GetObject().IsActive() && state != PS_BedUse && state != PS_Study && !IsTakenUp(player) &&
           !HouseRules::IsPlayerFilming() && !Ui::IsThereSomePopupOrScreenVisible();
}

void AI_Talk::Step() {
    const EPlayerStates state = manager->currentStateEnum;
    if (state == PS_PlayComputerDuo || state == PS_PlayConsoleDuo || state == PS_PlayPortableDuo ||
        state == PS_PlayTabletDuo)
        return;
    if (end || exitNow) {
        const bool isHeard = state == PS_Talk || Ui::IsTherePopupOrQueue();
        if (!exitNow && isHeard) return;  // stay until the player has read everything
        if (Loader::IsInHouse()) return Leave();
        manager->EndAction();
    }
    if (state == PS_ExitHouse || state == PS_EnterHouse) return;
    const Ref<PlayerStateManager> player = GetPlayer();
    if (once && !end && !isNarrativa && player && IsTakenUp(*player) && state != PS_Talk) {
        manager->EndAction();
        once = false;  // the visitor waits again
        manager->ShowAlertSign();
        if (std::exchange(comes_, 0.f) > 0) player->EnqueueAction(OrderToHear());
    }
    const bool isTooLate = manager->npcStory && manager->npcStory->IsClosed();
    // If the visitor should come closer but stands idle, send them to the player again.
    if (comes_ > 0 && player && IsIdle()) ComeCloser(*player);
    if (comes_ > 0 && (comes_ -= Time::Delta()) <= 0) callback.Raise();
    if (comes_ <= 0 && Loader::IsInHouse()) MakesRoom();
    if (once) return;
    if (isTooLate && Loader::IsInHouse() && !Ui::IsMenuOpen()) return ComeAgainTomorrow();
    if (!player || IsWanted()) return;
    timePassedUntilTalked += Engine::Get()->delta_time / (CouldAnswer(*player) ? 1 : atBusyHosts);
    if (isNarrativa || timePassedUntilTalked < patience) return;
    CancelTalk();
    if (Loader::IsInHouse()) Visits::TellGone(*manager->vidstar, "visitor_gone");
}
