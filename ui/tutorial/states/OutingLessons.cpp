/*
 * Builds the lessons about the social wall, selfies, parties, the agenda and a few things that
 * take a single text. An Init queues its steps in the order in which the player meets them and
 * then opens the first with NextStep. None of these lessons turns the view to a thing in the
 * house. The one about an event also depends on there being a next event, both to be possible and
 * to choose its words.
 */
#include "ui/tutorial/states/OutingLessons.h"

#include "data/tables/Event.h"
#include "simulation/channel/EventBooking.h"
#include "simulation/engine/Engine.h"
#include "simulation/stories/Events.h"

void TutorialStateCine::Init() {
    Say("tutorial_events_cine_available");
    NextStep();
}

void TutorialStateDresscolor::Init() {
    Say("tutorial_dresscolor");
    NextStep();
}

void TutorialStatePantallaCartas::Init() {
    Say("tutorial_coleccion_cartas");
    NextStep();
}

void TutorialStateMuro::Init() {
    Say("tutorial_introduction_social_wall");
    Ask(2, "tutorial_task_title_social_wall", "tutorial_task_social_wall_001",
        {{AbreMuro, "", 10, "tutorial_reminder_social_wall_001" + sufix}});
    Say("tutorial_information_social_wall_002");
    Say("tutorial_end_social_wall");
    NextStep();
}

void TutorialStateSelfie::Init() {
    Say("tutorial_introduction_social_selfie");
    Ask(2, "tutorial_task_title_social_selfie", "tutorial_task_social_selfie_001",
        {{AbreSelfie, "", 10, "tutorial_reminder_selfie_wall_001" + sufix}});
    // The player has to close the selfie page before the lesson explains more.
    WaitFor(CierraSelfie);
    Say("tutorial_information_social_selfie").delay = .5f;
    Say("tutorial_end_social_selfie");
    NextStep();
}

void TutorialStateFiesta::Init() {
    Say("tutorial_events_party_available");
    Say("tutorial_introduction_events_party_003");
    // Opening the shop and choosing clothes form one step, with a text for each objective.
    Ask(2, "tutorial_task_title_store", "",
        {{AbreTienda, "tutorial_task_events_party_006", 10, "tutorial_reminder_store_icon" + sufix},
         {RopaSelecionar, "tutorial_task_events_party_007", 10, "tutorial_reminder_store_ropa" + sufix}});
    Say("tutorial_end_events_party");
    NextStep();
}

bool TutorialStateEvento::IsPossible() const {
    return bool(Engine::Get()->events->GetNextEvent());
}
void TutorialStateEvento::Init() {
    const std::string title = "tutorial_events_task_title", task = "tutorial_events_task_",
                      hint = "tutorial_events_shortcut_";
    Say("tutorial_events_conversation_1");
    Ask(2, title, "",
        {{AbrirMobil, task + "1", 10, hint + "1"},
         {CalendarioSeleccionar, task + "2", 10, hint + "2"},
         {AbreEvento, task + "3", 10, hint + "3"}});
    // The event is looked up whenever the wording is asked for, and may be gone by then, hence the
    // null check. If a tool for it is lacking, the key is "tutorial_events_task_4_no_tool". The
    // key is copied into the lambda because the local string ends with Init.
    Ask(2, title, task + "4", {{CerraraMobil, "", 10, hint + "4"}}).wording = [words = task + "4"] {
        const auto event = Engine::Get()->events->GetNextEvent();
        return event && EventBooking::LacksTool(*event) ? words + "_no_tool" : words;
    };
    Say("tutorial_events_conversation_2");
    NextStep();
}
