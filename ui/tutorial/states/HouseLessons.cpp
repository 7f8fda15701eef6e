/*
 * Builds the lessons about sleeping, eating, repairing, decorating, working and moving house.
 * IsNeeded and CanBegin read the state of the star or the house, and Init then queues the steps,
 * opens one with NextStep and turns the view to the piece of furniture or the door concerned. The
 * two lessons that eat from the fridge share their objectives and the gift of sandwiches. Steps
 * count from 0 in the order in which they are queued, and a step made by WaitFor counts too, so
 * code that uses actualStepNum depends on that order.
 */
#include "ui/tutorial/states/HouseLessons.h"

#include <algorithm>

#include "characters/camera/OutlineObject.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Food_data.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "services/interface/Ui.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/FoodDAO.h"
#include "simulation/vidstar/ProgressController.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/tutorial/UITutorial.h"
#include "world/objects/FindThing.h"
#include "world/objects/HouseRules.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/furniture/TBed.h"
#include "world/objects/furniture/TFreezer.h"
#include "world/objects/furniture/TShelvesBooks.h"
#include "world/objects/ways/TDoor.h"

// Adds sandwiches until the player has three, because the lesson can begin more than once.
static void GiveSandwiches() {
    constexpr int enough = 3;
    // The max keeps the amount from going below zero: with 1 sandwich owned, 3 - 1 = 2 are added,
    // and with 5 owned, 3 - 5 = -2 becomes 0. Without a sandwich in the food table nothing
    // happens.
    if (const auto sandwich = FoodDAO::GetFood(FoodData::TYPE::SANDWICH))
        FoodDAO::AddPurchaseFood(*sandwich, std::max(enough - FoodDAO::getNumOwned(sandwich->Id), 0));
}

// Hunger counts upwards, and 100 is full. If a sandwich gives 30, a star at 70 still has room
// because 100 is allowed, but one at 71 has not. A missing sandwich counts as no room.
static bool HasRoomForSandwich() {
    const auto sandwich = FoodDAO::GetFood(FoodData::TYPE::SANDWICH);
    return sandwich && Engine::Get()->vidstar->hunger() + float(sandwich->Hunger_reward) <= 100;
}

// Two objectives in one step: open the fridge, then eat the sandwich.
static std::vector<TutorialObjective> EatingFromFridge() {
    const std::string& sufix = TutorialState::sufix;
    return {{EObjective::AbreNevera, "tutorial_task_eat_001", 10, "tutorial_reminder_eat_001" + sufix},
            {EObjective::ComeSandwich, "tutorial_task_eat_002", 10, "tutorial_reminder_eat_002" + sufix}};
}

bool TutorialStateDormir::CanBegin() const {
    const VidstarController& me = *Engine::Get()->vidstar;
    // The limit itself is already too much energy for the lesson to begin.
    return me.energy() < me.minEnergyToTutorial;
}
void TutorialStateDormir::Init() {
    Say("tutorial_introduction_stats").AddTitle("tutorial_task_title_sleep");
    Ask(2, "tutorial_task_title_sleep", "tutorial_task_sleep",
        {{Dormir, "", 10, "tutorial_reminder_sleep" + sufix}});
    // Dormir alone doesn't end the lesson; it stays in this silent step until Dormir2 is reported.
    WaitFor(Dormir2);
    NextStep();
    LookAt(FindThing<TBed>());
    platform::Show(UITutorial::Get()->marcoStats, true);
}

bool TutorialStateComerInicio::IsNeeded() const {
    const VidstarController& me = *Engine::Get()->vidstar;
    // A low value means a hungry star, so the lesson is needed below the limit and not at it.
    return me.hunger() < me.minHungerToTutorial;
}
void TutorialStateComerInicio::Init() {
    Say("tutorial_introduction_stats_eat_door");
    Ask(2, "tutorial_task_title_stats_eat_door", "tutorial_task_eat_door",
        {{Comer, "", 10, "tutorial_reminder_eat_door_001" + sufix}});
    WaitFor(ComePuerta2);
    NextStep();
    LookAt(FindThing<TDoor>());
}

void TutorialStateComer::Init() {
    Say("tutorial_introduction_stats_eat");
    Ask(2, "tutorial_task_title_stats_eat", "", EatingFromFridge());
    NextStep();
    // The second objective is to eat a sandwich, so there has to be one in the fridge.
    GiveSandwiches();
    LookAt(FindThing<TFreezer>());
}

// Gives null if no computer is worn, which IsNeeded turns into false. Init searches again to find
// the thing to look at.
static TComputer* WornComputer() {
    return FindThing<TComputer>([](TComputer& one) { return one.IsWorn(); });
}

bool TutorialStateReparar::IsNeeded() const {
    return WornComputer();
}
void TutorialStateReparar::Init() {
    // The number picks the title, the task and the reminder together: "001" gives
    // "tutorial_task_title_repairPC_001", "tutorial_task_repairPC_001" and
    // "tutorial_reminder_repairPC_001" with the suffix.
    const auto ask = [this](const std::string& number, EObjective objective) {
        Ask(2, "tutorial_task_title_repairPC_" + number, "tutorial_task_repairPC_" + number,
            {{objective, "", 10, "tutorial_reminder_repairPC_" + number + sufix}});
    };
    ask("001", Reparar);
    ask("002", Reparar2);
    WaitFor(Reparar3);
    // Upgrading is asked for only if the tech shop is already reached. This is checked once, while
    // the steps are queued, so reaching it during the lesson adds no step.
    if (Engine::Get()->progress->CheckProgressElement(ProgressController::ProgressElement::TechShop))
        ask("003", MejorarPC);
    Say("tutorial_end_repairPC");
    NextStep();
    LookAt(WornComputer());
}

void TutorialStateDecoracion::Init() {
    Say("tutorial_introduction_store_decoration");
    Ask(2, "tutorial_task_title_store", "",
        {{AbreTienda, "tutorial_task_store_deco_001", 10, "tutorial_reminder_store_icon" + sufix},
         {DecoracionSelecionar, "tutorial_task_store_deco_002", 10, "tutorial_reminder_store_deco" + sufix}});
    Say("tutorial_end_store_deco");
    NextStep();
    LookAt(FindThing<TComputer>());
}

// The lesson can't begin while the star has an order to work, because the door refuses another one.
bool TutorialStateTrabajar::CanBegin() const {
    return !HouseRules::GetPlayer().QueueContainsAction(EOrderActions::OA_Job);
}
void TutorialStateTrabajar::Init() {
    Ask(2, "tutorial_task_title_works", "tutorial_task_works",
        {{Trabajar, "", 10, "tutorial_reminder_works" + sufix}});
    Say("tutorial_end_works");
    NextStep();
    LookAt(FindThing<TDoor>());
}

void TutorialStateNewHouse::Init() {
    Ask(2, "tutorial_task_title_houses", "tutorial_task_houses",
        {{AbreHouse, "", 10, "tutorial_reminder_houses" + sufix}});
    Say("tutorial_information_houses_001");
    NextStep();
    // A number above 0 right after NextStep means that the task of opening the list is already
    // behind the player, so the list has to be opened here.
    if (actualStepNum > 0) Ui::ShowScreen(EPopup::InfoHouse);  // the text is about the list of houses
    LookAt(FindThing<TDoor>());
}

void TutorialStateCasa2Inicio::Init() {
    Say("tutorial_introduction_casa2");
    // This callback runs in step 1. With no room for a sandwich the number is raised to 2, the
    // eating step, and NextStep goes on to 3, the buying step. A step put in between would break
    // this skip.
    Say("tutorial_introduction_stats_eat").callback = [this] {
        if (!HasRoomForSandwich()) ++actualStepNum;  // skips eating, and goes on to the shop
        NextStep();
    };
    Ask(2, "tutorial_task_title_stats_eat", "", EatingFromFridge());
    Ask(2, "tutorial_task_title_stats_eat", "tutorial_task_buy_food",
        {{AbreTiendaComida, "", 10, "tutorial_reminder_buy_food" + sufix}})
        .beginsInRoom = true;
    // Keeps the text about courses back until the shop is closed.
    WaitFor(CierraTienda);
    Say(Engine::GetChannelType() == ChannelType::Cocina ? "tutorial_introduction_courses_001_cook"
                                                        : "tutorial_introduction_courses_001");
    NextStep();
    GiveSandwiches();
    LookAt(FindThing<TFreezer>());
}
void TutorialStateCasa2Inicio::OnCompleted() {
    // The base class goes first, so that the lesson is finished before the shelf is pointed out.
    // The narrative is told at the end even if there is no bookshelf.
    TutorialState::OnCompleted();
    if (const auto* const books = FindThing<TShelvesBooks>())  // the last text covered them until now
        OutlineObject::PointOut(books->GetObject());
    Engine::Get()->narrativa->OnTutorialCasa2InicioEnded();
}
