/*
 * Shows the card of an offered story and carries out the player's answer. FillData keeps the story
 * in storyShowing; accepting, declining and assigning each take it out with std::exchange before
 * they close the window. A second answer while the window closes therefore finds no story and
 * changes nothing in one.
 */
#include "ui/missions/UIMissionHover.h"

#include <utility>

#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Story.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/Story.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UIWindowScreen.h"
#include "ui/input/InputEventManager.h"
#include "ui/missions/UIAssignEncargo.h"
#include "ui/missions/UIMissionDetails.h"

using namespace platform;

COMPONENT_FROM(UIMissionHover, UIWindowScreen, details, boxAccept, boxAssign)

void UIMissionHover::Awake() {
    Listen(boxAccept->clicked, [this] { AcceptStory(); });
    Listen(boxAssign->clicked, [this] { AssignStory(); });
}

void UIMissionHover::In(delegate_InFinished callback) {
    UIWindowScreen::In(std::move(callback));
    ListenToKey(InputEventManager::OnAlt2, [this] { AssignStory(); });
}

void UIMissionHover::FillData() {
    const auto* const brief = FindGiven<MissionBrief>();
    // A brief without a story, or a story without data, counts as no offer: both buttons hide and
    // the focus starts on the close button.
    storyShowing = brief && brief->story && brief->story->data ? brief->story : nullptr;
    Show(boxAccept, bool(storyShowing));
    Show(boxAssign,
         storyShowing && Loader::IsInHouse() && UIAssignEncargo::CanBeAssigned(*storyShowing->data));
    if (storyShowing) details->FillOffer(*storyShowing->data);
    BeginAt(storyShowing ? *boxAccept : *closeButton);
}

// Returns the guest of this event who asks for it; none if somebody asked at home.
static Game::Character FindAsker(const Ref<Story>& story) {
    // Compares the story itself, so a guest who asks for something else isn't touched.
    for (const Game::Character& guest : Game::instance->friends)
        if (guest && guest->isStoryNPC && guest->npcStory == story) return guest;
    return nullptr;
}

void UIMissionHover::AcceptStory() {
    const Ref<Story> story = std::exchange(storyShowing, nullptr);
    Out({});
    if (!story) return;
    story->AcceptStory();
    if (const Game::Character asker = FindAsker(story)) asker->HideAlertSign();
}

void UIMissionHover::CancelStory() {
    const Ref<Story> story = std::exchange(storyShowing, nullptr);
    Out({});
    // A story that has become active in the meantime is not declined.
    if (!story || story->active) return;
    story->Decline();
    if (const Game::Character asker = FindAsker(story)) {
        asker->HideAlertSign();
        asker->isStoryNPC = false;  // from now on, the player can talk to this guest about other things
    }
}

void UIMissionHover::AssignStory() {
    // The key calls this too, even while the button is hidden, so the button tells whether the
    // story can be assigned.
    if (!storyShowing || !boxAssign->GetObject().IsActive()) return;
    const Ref<Story> story = std::exchange(storyShowing, nullptr);
    Out({});
    // The callback holds its own reference, since storyShowing is already empty when it opens the
    // card again.
    UIController::instance->assignEncargo->Fill(*story, {}, [story] { Ui::ShowMissionBrief(story.Get()); });
}
