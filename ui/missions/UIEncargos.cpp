#include "ui/missions/UIEncargos.h"

#include <utility>

#include "data/tables/Channel.h"
#include "data/tables/Story.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ListRow.h"
#include "platform/ui/widgets/Tabs.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/video/VideoType.h"
#include "simulation/video/makers/VideoMaker.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UIWindowScreen.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/missions/UIAssignEncargo.h"
#include "ui/missions/UIMissionDetails.h"
#include "ui/missions/UIMissionsBox.h"

using namespace platform;

COMPONENT_FROM(UIEncargos, UIWindowScreen, tabs, list, pinned, messageEncargoNOAssign, emptyPanel, emptyText,
               details, Okbutton, assignButton)

static constexpr int eventsTab = 0, commissionsTab = 1;

static StoryFactory::Rows OffersOf(int tab) {
    StoryFactory::Rows offers = Engine::Get()->storyFactory->GetPendingNetworkStories();
    std::erase_if(offers, [tab](const DAO::Story* row) {
        return StoryDAO::IsCommission(*row) != (tab == commissionsTab);
    });
    return offers;
}

void UIEncargos::Awake() {
    Listen(tabs->picked, [this](int tab) { ShowTab(tab); });
    Listen(Okbutton->clicked, [this] { OnOk(); });
    Listen(assignButton->clicked, [this] { AssignStory(); });
}

void UIEncargos::In(delegate_InFinished callback) {
    UIWindowScreen::In(std::move(callback));
    ListenToKey(InputEventManager::OnTabLeft, [this] { tabs->Pick(eventsTab); });
    ListenToKey(InputEventManager::OnTabRight, [this] { tabs->Pick(commissionsTab); });
    ListenToKey(InputEventManager::OnAlt2, [this] { AssignStory(); });
}

void UIEncargos::FillData() {
    const bool hasOnlyEvents = OffersOf(commissionsTab).empty() && !OffersOf(eventsTab).empty();
    ShowTab(hasOnlyEvents && !FindGiven<OnCommissions>() ? eventsTab : commissionsTab);
}

void UIEncargos::ShowTab(int tab) {
    const bool isInNetwork = NetworkDAO::GetNetwork(*ChannelDAO::getChannel());
    Show(tabs, isInNetwork);
    tabs->chosen = tab;
    Clear(*list);
    rows_.clear();
    for (DAO::Story* offer : OffersOf(tab)) {
        const StoryFactory::Texts texts = StoryFactory::TextsOf(*offer);
        UIMissionsBox& box = AddBox<UIMissionsBox>("New_GUI/UIMissions/Row", *list);
        const std::string what =
            StoryDAO::AsksForVideo(*offer) ? VideoMaker::GetVideoTypeName(VideoType(offer->Param2)) : "";
        box.Init(BoxType::Story, texts.title, what, [this, offer] { SelectEncargo(offer); });
        rows_.push_back({offer, &box});
    }
    Show(pinned, !rows_.empty());
    Show(emptyPanel, rows_.empty());
    emptyText->text = LocaleManager::getLiteral(!isInNetwork       ? "board_no_network"
                                                : tab == eventsTab ? "board_no_events"
                                                                   : "board_no_requests");
    SelectEncargo(rows_.empty() ? nullptr : rows_.front().offer);
    rows_.empty() ? BeginAt(*closeButton)
                  : GamepadGUIController::instance->SetFirstItem(rows_.front().box->row.Get());
}

void UIEncargos::SelectEncargo(DAO::Story* offer) {
    selectedStory = offer;
    for (const Row& row : rows_) row.box->row->isChosen = row.offer == offer;
    const bool isForTeam = offer && UIAssignEncargo::CanBeAssigned(*offer);
    Show(details, offer != nullptr);
    Show(Okbutton, offer != nullptr);
    Show(assignButton, isForTeam);
    Show(messageEncargoNOAssign,
         offer && !isForTeam && StoryDAO::AsksForVideo(*offer) && Engine::Get()->collaborators->Number() > 1);
    if (offer) details->FillOffer(*offer);
}

void UIEncargos::OnOk() {
    if (!selectedStory) return;
    Story* const story =
        Engine::Get()->storyFactory->createNetworkStory(*std::exchange(selectedStory, nullptr), -1);
    Out({});
    if (story && story->data) story->AcceptStory();
}

void UIEncargos::AssignStory() {
    if (!selectedStory || !UIAssignEncargo::CanBeAssigned(*selectedStory)) return;
    Story* const story =
        Engine::Get()->storyFactory->createNetworkStory(*std::exchange(selectedStory, nullptr), -1);
    Out({});
    if (story)
        UIController::instance->assignEncargo->Fill(*story, {}, [] { Ui::ShowScreen(OnCommissions()); });
}
