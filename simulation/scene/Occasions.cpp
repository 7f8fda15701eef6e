// Parties and visitors.
#include <algorithm>

#include "characters/camera/CameraControllers.h"
#include "characters/machine/Appointments.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/behaviours/AI_Base.h"
#include "characters/people/guests/HouseParty.h"
#include "characters/people/visitors/AI_Mom.h"
#include "characters/people/visitors/ArrowPrefabsEventListener.h"
#include "data/tables/Event.h"
#include "data/tables/EventQueries.h"
#include "data/tables/Event_data.h"
#include "data/tables/Friend_data.h"
#include "minigames/arcade/MiniGameController.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/render/Camera.h"
#include "platform/scene/World.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/input/InputEventManager.h"
#include "world/objects/FindThing.h"
#include "world/objects/furniture/TClothCloset.h"
#include "world/objects/people/UnexpectedIntruders.h"
#include "world/objects/ways/TDoor.h"
#include "world/places/Actes.h"
#include "world/places/Place.h"

using EType = EventDAO::EType;
using platform::NextFrame;

// ---- Going to a party.

static void ChoosePresentation(const DAO::Event& event) {
    Actes::indexGameToPresentInGames = Actes::consoleToPresent = Actes::idTechToPresent = -1;
    if (event.Param1 <= 0) return;
    int& what = event.Is_game == 1   ? Actes::indexGameToPresentInGames
                : event.Is_game == 2 ? Actes::idTechToPresent
                                     : Actes::consoleToPresent;
    what = int(event.Param1);
}

void Game::InitParty(DAO::Event& event) {
    platform::LogInfo("**** InitParty");
    const Character me = player.front();
    if (IsCalledToEvening(*me)) return;
    if (engine->vidstar->LetsTimePass()) return platform::LogInfo("RETURN PORQUE HAY RELOJ");

    engine->eventController->Plan(event);
    me->EnqueueAction(OrderQueue(EOrderActions::OA_ClothingPreparty, me, FindThing<TClothCloset>()));

    const EType type = EventDAO::GetType(event);
    if (EventDAO::IsAtHome(type)) {
        me->EnqueueAction(OrderQueue(EOrderActions::OA_PartyInvite, me));
        return;
    }
    if (type == EType::ModaStudio) engine->vidstar->EndEventRates();
    if (type == EType::Presentacion) ChoosePresentation(event);
    if (!me->EnqueueAction(
            OrderQueue(EOrderActions::OA_GoParty, me, FindThing<TDoor>(), VidstarAction::EventParty)))
        engine->eventController->CallOff();  // the order was refused
}

platform::Routine Game::cFinishMeeting() {
    const Character star = PlayersBody();
    const auto begun = star ? star->currentOrderQueue : nullptr;
    co_await platform::Until([star, begun] {
        return !star || star->currentOrderQueue != begun || !IsInteraction(star->currentAction);
    });
}

void Game::DismissFriendsParty() {
    HouseParty::End();
    StartRoutine(cDismissFriendsParty());
}

// The guests leave one after the other, but nobody before they are done with the star.
platform::Routine Game::cDismissFriendsParty() {
    // A guest who joins the team meanwhile gets another behaviour, and stays.
    while (std::ranges::any_of(friends, HouseParty::GoesHome)) {
        // The player may be choosing the game for a video with one of them.
        co_await platform::Until([this] { return !engine->game_paused; });
        const auto next = std::ranges::find_if(friends, [](const Character& one) {
            return HouseParty::GoesHome(one) && !one->currentAI->exitNow && !HouseParty::IsWithTheStar(*one);
        });
        if (next != friends.end()) (*next)->currentAI->exitNow = true;
        co_await platform::Seconds(.5f);
    }
    HouseParty::TellItIsOver();
}

bool Game::IsPartyOn() const {
    if (!engine || !engine->eventController->IsOn()) return false;
    return place ? place->RunsOut() : engine->eventController->IsAtHome();
}

void Game::OnPartyOutsideFinished() {
    if (place && !engine->eventController->IsOver()) StartRoutine(place->cEnd());
}

void Game::quickDissmiss() {
    if (!engine || engine->game_paused || platform::Time::Scale() == 0 ||
        MiniGameController::currentMiniGame || !place || !IsPartyOn())
        return;
    platform::LogInfo("quick dismiss:True");
    Ui::ShowConfirmPopup(LocaleManager::getLiteral("_dismiss_party"), LocaleManager::getLiteral("_aceptar"),
                         LocaleManager::getLiteral("_cancelar"), [this](bool accepted) {
                             if (!accepted) return;
                             quickDismissal_.End();
                             OnPartyOutsideFinished();
                         });
}

void Game::sQuickDissmiss() {
    quickDismissal_ = InputEventManager::OnAlt1.Subscribe([this](auto&&...) {
        // Popups and screens use the same key for something else.
        if (!Ui::IsThereSomePopupOrScreenVisible()) quickDissmiss();
    });
}

// ---- Visitors. `currentIntruder` is one of these codes, or else the id of a Vidstar.

enum Visitor { nobody = 200, mom = 201, technician = 202, arrow = 203 };

void Game::SetUpIntruderAsync() {
    StartRoutine(cSetUpIntruder());
}

platform::Routine Game::cSetUpIntruder() {
    UnexpectedIntruders& visitors = *engine->unexpectedIntruders;
    switch (visitors.currentIntruder) {
        case mom:
            if (momReference)
                StartRoutine(cSetupIntruderMom());
            else
                StartRoutine(SpawnPlayer(nullptr, "AI_Mom", 0, 0, {}));
            break;
        case nobody:
            break;
        case technician:
            StartRoutine(SpawnPlayer(nullptr, "AI_Technician", 0, 0, {}));
            break;
        case arrow:
            SetupIntruderArrow();
            break;
        default:
            StartRoutine(SpawnPlayer(VidstarDAO::GetVidstar(visitors.currentIntruder), "AI_Dummy", 0, 0, {}));
            break;
    }
    visitors.isThereIntruder = visitors.willShow = true;
    visitors.isGeneratingIntruder = false;
    co_return;
}

// Mom is here already. If she is visiting, she leaves and comes again; if she is cleaning, the visit begins.
platform::Routine Game::cSetupIntruderMom() {
    if (momReference && dynamic_cast<AI_Mom*>(momReference->currentAI.Get())) {
        co_await platform::Until([this] { return !momReference; });
        co_await SpawnPlayer(nullptr, "AI_Mom", -1, -1, {});
        co_return;
    }
    if (momReference->currentAI) momReference->currentAI->Destroy();
    momReference->EndAction();
    co_await platform::Until(
        [this] { return !momReference || momReference->currentStateEnum == EPlayerStates::PS_Idle; });
    if (!momReference) co_return;
    AI_Mom& visit = momReference->GetObject().AddComponent<AI_Mom>();
    momReference->currentAI = &visit;
    visit.SetTodo(engine->unexpectedIntruders->momBehaviour);
    momReference->EndAction();  // she may have been about to clean something else
    momReference->ChangeState(EPlayerStates::PS_EnterHouse);
    visit.Init();
}

void Game::SetupIntruderArrow() {
    const std::string& film = Loader::Here().house == 0 ? arrow0 : arrow1;
    if (film.empty()) return;
    platform::SceneObject& shot = platform::World::Get().Instantiate(film);
    const auto camera = cameras ? cameras->GetActiveCamera() : nullptr;
    if (camera) camera->SetEnabled(false);
    if (auto* listener = shot.FindComponent<ArrowPrefabsEventListener>())
        listener->Init([this, camera] {
            engine->unexpectedIntruders->ResetArrow();
            if (camera) camera->SetEnabled(true);
        });
}

void Game::AppearMomClean() {
    StartRoutine(SpawnPlayer(nullptr, "AI_MomInHouse", 0, 0, {}));
}

void Game::AppearCompanion() {
    StartRoutine(SpawnPlayer(engine->narrativa->GetVidstarController()->data, "AI_Companion", 0, 0, {}));
}
void Game::AppearLover(std::int64_t id) {
    StartRoutine(SpawnPlayer(VidstarDAO::GetVidstar(id), "AI_Lover", 0, 0, {}));
}
