/*
 * Shows a box with name, picture and progress over the head of somebody busy with long work. Twice
 * a second Update looks for that person, and Show turns the work into a fraction, a text and an
 * icon through WorkOf. The box is hidden when nobody is busy, the game is paused, or the person
 * can't be seen. The person found is kept in `playerStudying_`, which has to be set before Show
 * reads it.
 */
#include "ui/hud/people/UIBoxCourseStatus.h"

#include "characters/content/fashion/GoToWorkbench.h"
#include "characters/content/fashion/PlayerDyeingClothState.h"
#include "characters/content/fashion/PlayerDyingHairState.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Course_state.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Follower.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Courses.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/UIController.h"
#include "ui/hud/HudRules.h"
#include "ui/hud/menus/UISpawner.h"

using namespace platform;

COMPONENT(UIBoxCourseStatus, content, nameText, progressText, bar, courseImage)

namespace {

constexpr float checksEvery = .5f;  // seconds

// Turns remaining time into the part that is done: 3 left of 12 gives 1 - 3 / 12 = .75. The lower
// limit prevents a division by zero, so 0 of 0 counts as finished.
float Done(float left, float all) {
    return 1 - left / std::max(all, .001f);
}

}  // namespace

void UIBoxCourseStatus::Start() {
    // Tells the Follower which places are covered by the words or the centre picture of an open
    // menu. The menu is looked up at each call, because it may have closed since.
    GetObject().FindComponent<Follower>()->isTaken = [](const Rect& box) {
        const UICircularMenu* const menu = UISpawner::GetActiveMenu();
        return menu && (menu->HasWordsAt(box) || menu->imageCenter->GetRect().Overlaps(box));
    };
    Hide();
}

// Returns the person whose progress is shown: somebody on a course, or the player during other long work.
PlayerStateManager* UIBoxCourseStatus::FindBusyOne() {
    for (const auto& who : Game::instance->player) {
        if (!who || !who->vidstar) continue;
        const VidstarAction action = who->vidstar->action();
        if (action == VidstarAction::Coursing) return who.Get();
        if (action == VidstarAction::CreateMusic || action == VidstarAction::CreateRecetaAuto ||
            action == VidstarAction::CreateModaSetThink || IsDyeing(who->currentStateEnum))
            return who == HudRules::Player() ? who.Get() : nullptr;
    }
    return nullptr;
}

// `who` needs a vidstar, which FindBusyOne has checked. Dyeing is recognized by the class of the
// current state and not by an action, so it is looked for after the switch.
UIBoxCourseStatus::Work UIBoxCourseStatus::WorkOf(const PlayerStateManager& who) {
    const VidstarController& vidstar = *who.vidstar;
    const auto text = [](std::string_view key) { return LocaleManager::getLiteral(key); };
    switch (vidstar.action()) {
        case VidstarAction::Coursing: {
            const auto& courses = *Engine::Get()->courses;
            const auto state = courses.GetActualCourseState(vidstar.GetID());
            return {courses.GetActualProgress(vidstar.GetID()),
                    state ? Courses::GetLocalizedName(int(state->Course_type)) : "", "course"};
        }
        case VidstarAction::CreateMusic:
            return {Done(vidstar.createCompositionRemainingTime, vidstar.createCompositionTime),
                    text("_progress_box_create_music"), "music"};
        case VidstarAction::CreateRecetaAuto:
            return {Done(vidstar.createRecipeRemainingTime, vidstar.createRecipeTime),
                    text("_ui_cook_create_recipe_action"), "cooking"};
        case VidstarAction::CreateModaSetThink:
            return {Done(vidstar.createModaSetThink_RemainingTime, vidstar.createModaSetThink_Time),
                    text("_ui_moda_set_creation_action"), "fashion"};
        default:
            break;
    }
    if (const auto* const cloth = dynamic_cast<const PlayerDyeingClothState*>(who.currentState))
        return {Done(cloth->LeftTime, cloth->MaxTime()), text("_ui_moda_dyeing_action"), "fashion"};
    if (const auto* const hair = dynamic_cast<const PlayerDyingHairState*>(who.currentState))
        return {Done(hair->LeftTime, hair->MaxTime()), text("_ui_moda_change_hair_color_action"), "hair"};
    return {};
}

void UIBoxCourseStatus::Update() {
    const Engine* const engine = HudRules::RunningGame();
    if (!engine || engine->game_paused) return Hide();
    // A pause returns before this, so the countdown stands still meanwhile, and the box comes back
    // up to half a second after the game goes on.
    checkIn_ -= Time::Delta();
    if (checkIn_ > 0) return;
    checkIn_ = checksEvery;
    playerStudying_ = FindBusyOne();
    const bool isSeen = playerStudying_ && HudRules::IsMainCameraActive() &&
                        playerStudying_->currentFloor <= Game::instance->currentActiveFloor &&
                        !UIController::instance->IsThereScreenVisible();
    isSeen ? Show(playerStudying_->vidstar->GetID()) : Hide();
}

void UIBoxCourseStatus::Show(std::int64_t) {
    const Work work = playerStudying_ ? WorkOf(*playerStudying_) : Work();
    // Below this `playerStudying_` is used without a check, so an empty Work has to have a
    // negative part. The box is then left as it was.
    if (work.part < 0) return;
    GetObject().FindComponent<Follower>()->target = HudRules::HeadOf(*playerStudying_);
    bar->MoveTo(work.part);
    // The number is cut and not rounded: .756 shows 75, and 100 appears only when the work is
    // done.
    progressText->text = LocaleManager::Percent(Join(int(std::clamp(work.part, 0.f, 1.f) * 100)));
    nameText->text = LocaleManager::Truncate(work.name.empty() ? " " : work.name, 22, "...");
    courseImage->icon = work.icon;
    content->GetObject().SetActive(true);
}

// Switches off `content` and not the component's own object, because Update has to go on running
// to show the box again.
void UIBoxCourseStatus::Hide() {
    content->GetObject().SetActive(false);
}
