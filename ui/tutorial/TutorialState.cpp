#include "ui/tutorial/TutorialState.h"

#include <algorithm>
#include <ranges>

#include "characters/camera/CameraControllers.h"
#include "characters/camera/CameraMove.h"
#include "characters/camera/OutlineObject.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Player_dataQueries.h"
#include "platform/core/Time.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Ui.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "ui/framework/UIController.h"
#include "ui/hud/HudRules.h"
#include "ui/input/InputEventManager.h"
#include "ui/tutorial/TutorialManager.h"
#include "world/furnishing/ObjectFloor.h"
#include "world/objects/TActionObject.h"

using namespace platform;

static constexpr int framesBeforeTask = 10;

// ---- Writing a tutorial.

TutorialPopup& TutorialState::Say(std::string text) {
    steps.push_back(std::make_unique<TutorialPopup>(1, std::move(text), [this] { NextStep(); }));
    return static_cast<TutorialPopup&>(*steps.back());
}

TutorialTooltip& TutorialState::Ask(int id, std::string title, std::string text,
                                    std::vector<TutorialObjective> objectives) {
    steps.push_back(std::make_unique<TutorialTooltip>(id, std::move(text), [this] { NextStep(); }));
    steps.back()->AddTitle(std::move(title));
    for (TutorialObjective& objective : objectives) steps.back()->AddObjective(std::move(objective));
    return static_cast<TutorialTooltip&>(*steps.back());
}

void TutorialState::WaitFor(EObjective objective) {
    Ask(2, "", "", {{objective, "", 40, ""}});
}

void TutorialState::BeginAt(int step) {
    actualStepNum = step - 1;
    NextStep();
}

bool TutorialState::KeepTicks(std::string_view savedAs) {
    ticked_ = steps.back().get();
    ticksName_ = savedAs;
    std::int64_t ticks = DAO::SavedNumber(savedAs);
    const bool hasBegun = ticks != 0;
    for (TutorialObjective& task : steps.back()->miniObjectives) task.completed = (ticks >>= 1) & 1;
    return hasBegun;
}

// Saves a bit for each finished task. The lowest bit says that the list of tasks was reached.
void TutorialState::NoteTicks() const {
    if (!actualStep || actualStep != ticked_) return;
    std::int64_t ticks = 0;
    for (const TutorialObjective& task : std::views::reverse(actualStep->miniObjectives))
        ticks = 2 * (ticks + task.completed);
    DAO::SaveNumber(ticksName_, ticks + 1);
}

void TutorialState::Highlight(TActionObject* thing) {
    if (!thing) return;
    if (auto* const outline = thing->GetObject().FindComponent<OutlineObject>())
        outline->SetTutorialOutline(-1);
    Ui::HideArrow();  // the tutorial has an arrow of its own
}

void TutorialState::LookAt(TActionObject* thing) {
    Highlight(thing);
    GoTo(thing);
}

void TutorialState::GoTo(TActionObject* thing) {
    if (!thing || !CameraMove::instance) return;
    Engine::Get()->tutorial->BorrowView();
    const auto* const upstairs = thing->GetObject().FindComponentAbove<ObjectFloor>();
    if (const int floor = upstairs ? upstairs->floor : 0; floor != Game::instance->currentActiveFloor)
        Game::instance->SetCurrentFloor(floor);
    const SceneObject& spot = thing->trStart ? *thing->trStart : thing->GetObject();
    CameraMove& camera = *CameraMove::instance;
    // Turn the camera to the direction in which it began in this scene.
    camera.MoveTowardsNewCenter(spot.GetPosition(), camera.startingX, false, .5f, .7f);
}

// ---- Going through the steps.

void TutorialState::NextStep() {
    TutorialManager& manager = *Engine::Get()->tutorial;
    if (manager.actualTutorial != this) return;  // the tutorial was skipped meanwhile
    if (++actualStepNum == 0) actualStepNum = manager.NotedStep();
    const bool isOver = actualStepNum >= int(steps.size());
    actualStep = isOver ? nullptr : steps[std::size_t(actualStepNum)].get();
    if (actualStepNum == EndOfTasks())
        manager.NoteStep(LastWords());
    else if (actualStepNum == FirstTask() || (actualStep && actualStep->beginsInRoom))
        manager.NoteStep(actualStepNum);
    newStatePending = 0;
    NoteTicks();
    manager.FireOnTutorialChange(None);
    if (isOver) return OnCompleted();
    if (actualStep->miniObjectives.empty()) return ShowNextData();
    newStatePending = framesBeforeTask;
    hintTimeLeft = actualStep->miniObjectives.front().hintTime;
}

int TutorialState::FirstTask() const {
    const auto isTask = [](const auto& step) { return !step->miniObjectives.empty(); };
    return int(std::ranges::find_if(steps, isTask) - steps.begin());
}

// Returns the number of the step after the last one with a task for which `isTask` is true.
static int After(const auto& steps, auto isTask) {
    const auto hasTask = [&](const auto& step) { return std::ranges::any_of(step->miniObjectives, isTask); };
    return int(std::find_if(steps.rbegin(), steps.rend(), hasTask).base() - steps.begin());
}

int TutorialState::LastWords() const {
    return After(steps, [](const TutorialObjective&) { return true; });
}

int TutorialState::EndOfTasks() const {
    // Tasks to close something don't count, because nothing is open after loading.
    return After(steps, [](const TutorialObjective& task) {
        return task.id != CerraraMobil && task.id != CierraSelfie && task.id != CierraTienda;
    });
}

void TutorialState::ShowNextData() {
    isWordedForPad_ = InputEventManager::IsGamePadControlled;
    if (!actualStep) return;
    words_ = actualStep->Wording();
    actualStep->Activate();
}

void TutorialState::OnCompleted() {
    Engine::Get()->tutorial->NextStep();
}

void TutorialState::CompleteObjective(EObjective objective) {
    if (!actualStep || lingerLeft_ > 0) return;
    const bool isDone = actualStep->Complete(objective);
    NoteTicks();
    if (!isDone) {
        if (const TutorialObjective* open = actualStep->FirstOpen()) hintTimeLeft = open->hintTime;
    } else if (lingers > 0) {
        lingerLeft_ = lingers;
    } else {
        actualStep->FireCallback();
    }
}

void TutorialState::Update() {
    if (!actualStep) return;
    CountDownToHint();
    if (newStatePending > 0) {
        if (--newStatePending == 0) ShowNextData();
    } else if ((isWordedForPad_ != InputEventManager::IsGamePadControlled ||
                words_ != actualStep->Wording()) &&
               actualStep->FirstOpen()) {
        ShowNextData();
    }
    if (lingerLeft_ > 0 && (lingerLeft_ -= Time::Delta()) <= 0) actualStep->FireCallback();
}

// Whether no screen is open, and none is about to open. An order of the star or a flight of the camera can
// end with a screen.
static bool IsIdleAtHome() {
    const UIController& screens = *UIController::instance;
    const PlayerStateManager* const player = HudRules::Player();
    return player && !player->HasOrders() && !screens.IsSomeScreenOpen() && !screens.IsTherePopupVisible() &&
           !screens.IsPauseActive() && HudRules::IsMainCameraActive() &&
           !Game::instance->cameras->IsMovingCamera();
}

void TutorialState::BeginAnewWithoutPage() {
    if (!actualStep->firstOpensPage || !actualStep->FirstOpen() ||
        !actualStep->miniObjectives.front().completed || !IsIdleAtHome())
        return;
    for (TutorialObjective& task : actualStep->miniObjectives) task.completed = false;
    hintTimeLeft = actualStep->miniObjectives.front().hintTime;
    ShowNextData();
}

void TutorialState::CountDownToHint() {
    if (Time::RealNow() <= timeCount + 1) return;
    timeCount = Time::RealNow();
    BeginAnewWithoutPage();
    if (hintTimeLeft > 0 && --hintTimeLeft <= 0) actualStep->ShowHint();
}
