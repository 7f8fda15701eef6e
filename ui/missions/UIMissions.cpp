/*
 * Shows the journal: a list of goals in two tabs, the details of the chosen one, and a button that
 * hands a request to a teammate or takes it back. ShowTab builds the list and rows_ anew, then
 * selectMission fills the details and sets the button. selected_ is an index into rows_ and means
 * nothing while that is empty. OnAddRemoveColab works on what AssignableStory returns, and
 * selectMission runs again after a change, so that row and button agree with the story.
 */
#include "ui/missions/UIMissions.h"

#include <algorithm>

#include "characters/content/video/VideoOrder.h"
#include "characters/machine/EOrderActions.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Story.h"
#include "data/tables/Video.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/ListRow.h"
#include "platform/ui/widgets/Tabs.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/Missions.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/stories/commissions/VideoCommission.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UIWindowScreen.h"
#include "ui/hud/HUDOptions.h"
#include "ui/hud/UIGame.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/missions/BoxMissionData.h"
#include "ui/missions/BoxType.h"
#include "ui/missions/UIAssignEncargo.h"
#include "ui/missions/UIMissionDetails.h"
#include "ui/missions/UIMissionsBox.h"

using namespace platform;

COMPONENT_FROM(UIMissions, UIWindowScreen, tabs, list, entered, emptyGo, details, collaboratorButton)

static constexpr int currentTab = 0, completedTab = 1;

void UIMissions::Awake() {
    Listen(tabs->picked, [this](int tab) { ShowTab(tab); });
    Listen(collaboratorButton->clicked, [this] { OnAddRemoveColab(); });
}

void UIMissions::In(delegate_InFinished callback) {
    UIWindowScreen::In(std::move(callback));
    ListenToKey(InputEventManager::OnTabLeft, [this] { tabs->Pick(currentTab); });
    ListenToKey(InputEventManager::OnTabRight, [this] { tabs->Pick(completedTab); });
    ListenToKey(InputEventManager::OnAlt1, [this] { OnAddRemoveColab(); });
    ListenWhileEnabled(InputEventManager::OnHUDOption, [this](HUDOptions option) {
        // The option for missions also closes the journal, but only while this screen has the say
        // over input.
        if (option == HUDOptions::Missions && GamepadGUIController::HasTheSay(GetObject())) OnButtonClose();
    });
}

void UIMissions::OnButtonClose() {
    UIWindowScreen::OnButtonClose();
    UIController::instance->uiGame->ReturnToMenu();
}

// ---- The list.

void UIMissions::FillData() {
    // A click on a box of the HUD passes its goal along as a JournalEntry. If none was given, or
    // no row equals it, the first row is chosen.
    const auto* const wanted = FindGiven<JournalEntry>();
    ShowTab(currentTab, wanted ? wanted->entry : BoxMissionData());
}

static std::vector<BoxMissionData> EntriesOf(int tab) {
    if (tab == completedTab) return BoxMissionData::Completed();
    using enum BoxType;
    std::vector<BoxMissionData> entries;
    // This is the order of the rows, from above; within a kind, Current decides.
    for (const BoxType type : {Network, Narrativa, Story, Mission, LifeObjective, Exam})
        std::ranges::copy(BoxMissionData::Current(type), std::back_inserter(entries));
    return entries;
}

// For example "Dream · 120/500". For a request the progress comes first, as in "3 days · Guide of Ghost
// Landlord", because long names may be cut off.
static std::string SecondLine(const BoxMissionData& entry) {
    const bool isRequest = entry.story && StoryDAO::AsksForVideo(*entry.story->data);
    const std::string progress = entry.GetProgress().text,
                      kind = isRequest ? entry.story->GetBrief()
                                       : LocaleManager::getLiteral(Join("mission_kind_", NameOf(entry.type)));
    if (progress.empty()) return kind;
    return isRequest ? Join(progress, " · ", kind) : Join(kind, " · ", progress);
}

void UIMissions::ShowTab(int tab, const BoxMissionData& wanted) {
    // Has to be set before selectMission, because AssignableStory reads the tab from here.
    tabs->chosen = tab;
    // The rows hold on to the boxes in the list, so both are emptied together.
    Clear(*list);
    rows_.clear();
    std::size_t first = 0;
    for (const BoxMissionData& entry : EntriesOf(tab)) {
        UIMissionsBox& box = AddBox<UIMissionsBox>("New_GUI/UIMissions/Row", *list);
        // The size before push_back is the index of this row: 0 for the first, 1 for the second.
        // It is captured by value, so each row keeps its own.
        box.Init(entry.type, entry.GetTitle(), SecondLine(entry),
                 [this, index = rows_.size()] { selectMission(index); });
        if (entry.story) box.ShowCollaborator(entry.story->data->Id_colaborator);
        if (entry == wanted) first = rows_.size();
        rows_.push_back({entry, &box});
    }
    Show(emptyGo, rows_.empty());
    Show(entered, !rows_.empty());
    // Stays hidden for an empty list, where selectMission isn't reached; otherwise selectMission
    // decides.
    Show(collaboratorButton, false);
    if (rows_.empty()) return BeginAt(*closeButton);
    selectMission(first);
    GamepadGUIController::instance->SetFirstItem(rows_[first].box->row.Get());
}

void UIMissions::selectMission(std::size_t index) {
    // A goal may have ended since the list was built. The tab is then built again from what is
    // there now, and the selection starts at its first row.
    if (rows_[index].data.IsGone()) return ShowTab(tabs->chosen);
    selected_ = index;
    for (std::size_t i = 0; i < rows_.size(); ++i) rows_[i].box->row->isChosen = i == index;
    details->Fill(rows_[index].data);
    // The progress may have changed while the list was open.
    rows_[index].box->row->text = SecondLine(rows_[index].data);
    // Reads selected_, so it has to come after that is set.
    const Story* const story = AssignableStory();
    Show(collaboratorButton, story != nullptr);
    if (!story) return;
    rows_[index].box->ShowCollaborator(story->data->Id_colaborator);
    collaboratorButton->text = LocaleManager::getLiteral(
        story->data->Id_colaborator ? "_ui_button_remove_collaborator" : "_ui_button_add_collaborator");
}

// ---- Handing a request to a teammate.

Story* UIMissions::AssignableStory() const {
    // Completed goals can't be handed over, and an empty list has no row to look at.
    Story* const story =
        tabs->chosen == currentTab && !rows_.empty() ? rows_[selected_].data.story.Get() : nullptr;
    if (!story || !story->data) return nullptr;
    // Once the video is being rendered, no work is left that a teammate could take over.
    const auto* const request = dynamic_cast<const VideoCommission*>(story);
    if (request && request->FindPublished()) return nullptr;
    // Tested before the finished video below, so that a request which a teammate already has can
    // still be taken back at that point.
    if (story->data->Id_colaborator) return story;
    // A finished video only waits for the player, so nobody else can take the request on.
    if (request && request->IsToPublish()) return nullptr;
    return UIAssignEncargo::CanBeAssigned(*story->data) ? story : nullptr;
}

// Whether the teammate is at a video for this request. They may be at another one, and begin this one later.
static bool IsAtWorkFor(const Story& request, std::int64_t teammate) {
    const Engine::Video video = Engine::Get()->GetCurrentWorkingVideo(teammate);
    return video && request.IsValidVideo(*video);
}

static void StopWorkOf(std::int64_t teammate) {
    using enum EOrderActions;
    // Ends the work in the engine even if the teammate has no body in the scene; the orders below
    // exist only with one.
    Engine::Get()->CancelCurrentWorkingVideo(teammate);
    const Game::Character body = Game::instance->GetPlayerFromId(teammate, false);
    if (!body) return;
    // Goes over a copy, because cancelling an order may change the queue.
    for (const auto& order : std::vector(body->actionQueue))
        if (order->order == OA_WaitingNeedsEncargo || order->order == OA_CreateVideo)
            body->CancelCurrentAction(order->id);
    // The running order is cancelled after the queued ones, so that none of these two kinds is
    // left there to follow it.
    if (body->currentOrder == OA_WaitingNeedsEncargo || body->currentOrder == OA_CreateVideo)
        body->CancelCurrentAction();
}

void UIMissions::OnAddRemoveColab() {
    const Ref<Story> story = AssignableStory();
    if (!story) return;
    if (const std::int64_t teammate = story->data->Id_colaborator) {
        const auto takeBack = [this, story, teammate] {
            // With a question in between, this runs only after the answer. By then the story may
            // be gone, or the request may be with somebody else, and nothing is done.
            if (!story || !story->data || story->data->Id_colaborator != teammate) return;
            // If the teammate is at a video for another request, that work goes on and only the
            // assignment ends.
            if (IsAtWorkFor(*story, teammate)) StopWorkOf(teammate);
            // 0 stands for no teammate. The story is tested again because StopWorkOf has cancelled
            // work in the meantime.
            if (story && story->data) story->AssignStory(0);
            selectMission(selected_);
        };
        const auto film = VideoOrder::FilmOf(teammate);
        // The player is asked only if a film for this very request would be lost; otherwise the
        // request is taken back at once.
        if (!film || !IsAtWorkFor(*story, teammate)) return takeBack();
        return UIController::instance->AskBeforeLoss(
            LocaleManager::getLiteral("request_back_loses_film", "title", film->data->Title),
            LocaleManager::getLiteral("video_partner_gone_drop"),
            LocaleManager::getLiteral("video_partner_gone_keep"), [me = Ref(this), takeBack](bool drops) {
                // takeBack uses this screen, which may be gone when the answer comes, so me is
                // tested first.
                if (drops && me) takeBack();
            });
    }
    // Nobody has the request yet, so a teammate is chosen on the other screen. The row and the
    // button change only when its callback comes.
    UIController::instance->assignEncargo->Fill(*story, [me = Ref(this)](std::int64_t) {
        if (me) me->selectMission(me->selected_);
    });
}
