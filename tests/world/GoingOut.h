// A player who says yes to everything, for tests that leave the house.
#pragma once
#include "data/tables/Event.h"
#include "data/tables/Event_data.h"
#include "data/tables/Vidstar.h"
#include "platform/scene/World.h"
#include "platform/ui/Control.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/Events.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/fashion/closet/UIClosetScreen.h"
#include "ui/framework/UIController.h"
#include "ui/info/people/UIPartyScreen.h"
#include "ui/popups/UIGenericPopupBi.h"

constexpr std::int64_t partyAtHome = 9, garageFair = 10;  // rows of Event_data

// It takes place now, and has been paid for.
inline DAO::Event& Evening(std::int64_t kind) {
    DAO::Event& event =
        *EventDAO::CreateEvent(*EventDAO::GetEventData(kind), Engine::Get()->current_day, "Fair", -1);
    event.Day = Engine::Get()->current_day;
    event.Payed = 1;
    Engine::Get()->events->AddIncomingEvent(&event);
    return event;
}

// At home, whatever the star is doing.
inline void BeginParty(Engine& engine, float days) {
    const auto party =
        EventDAO::CreateEvent(*EventDAO::GetEventData(partyAtHome), engine.current_day, "event_party_1", 0);
    engine.eventController->SetEvent(*party, *engine.vidstar->data);
    engine.vidstar->SetPartyRemainingTime(days);
}

inline bool IsAtHome() {
    return Game::instance && Game::instance->loaded && !Game::instance->loading && Loader::IsInHouse() &&
           !Game::instance->player.empty();
}

inline void AgreeToAll() {
    const auto screens = UIController::instance;
    if (!screens) return;
    if (screens->popBi && screens->popBi->isVisible)
        screens->popBi->OnButtonOk();
    else if (screens->IsTherePopupVisible() && !platform::Focus::Controls().empty())
        platform::Focus::Controls().back()->Click();
    if (auto* closet = platform::World::Get().FindComponent<UIClosetScreen>(); closet && Loader::IsInHouse())
        if (Game::instance->player.front()->currentStateEnum == EPlayerStates::PS_ClosetUse)
            closet->OnButtonAccept();
}

// Lets in those who are ticked in the list before a party at home.
inline void OpenTheDoor(LivingHouse& house) {
    REQUIRE(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::PartyGuests); }, 20));
    dynamic_cast<UIPartyScreen&>(*UIController::instance->GetScreen(EPopup::PartyGuests)).goButtonGo->Click();
}

// False if the scene isn't there and ready within that time.
inline bool LiveUntilScene(LivingHouse& life, std::string_view scene, float seconds = 90) {
    return life.LiveUntil(
        [&] {
            const bool isReady = Game::instance && Game::instance->loaded && !Game::instance->loading;
            if (isReady && platform::World::Get().GetSceneName() == scene) return true;
            if (isReady) AgreeToAll();
            return false;
        },
        seconds);
}
