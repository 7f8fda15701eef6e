#include "ui/collections/UICollectionShelf.h"

#include <algorithm>

#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Tabs.h"
#include "services/interface/Tutorial.h"
#include "services/texts/LocaleManager.h"
#include "ui/collections/UICollectionItemBox.h"
#include "ui/collections/options/UIAnswerList.h"
#include "ui/collections/options/UICollectionOptions.h"
#include "ui/info/UITime.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "world/objects/HouseRules.h"

using namespace platform;

COMPONENT_FROM(UICollectionShelf, UIWindowScreen, BoxesPerTab, videoEntryPrefab, scrollParent, libraryPanel,
               emptyNote, pager, optionsPanel, tabs, storeButton, previousButton, nextButton, heading)

void UICollectionShelf::Awake() {
    Listen(storeButton->clicked, [this] { OnButtonStore(); });
    Listen(previousButton->clicked, [this] { LBClick(); });
    Listen(nextButton->clicked, [this] { RBClick(); });
    Listen(tabs->picked, [this](int tab) { OnTab(firstTab_ + tab); });
}

void UICollectionShelf::In(delegate_InFinished callback) {
    UIWindowScreen::In(std::move(callback));
    ListenToKey(InputEventManager::OnTabLeft, [this] { LBClick(); });
    ListenToKey(InputEventManager::OnTabRight, [this] { RBClick(); });
    ListenToKey(InputEventManager::OnAlt1, [this] { OnButtonSell(); });
}
void UICollectionShelf::Out(delegate_OutFinished callback) {
    optionsPanel->GetObject().SetActive(false);
    UIWindowScreen::Out(std::move(callback));
}

void UICollectionShelf::OnButtonClose() {
    if (IsListShown()) return Leave();
    if (UIAnswerList* const answers = optionsPanel->GetObject().FindComponent<UIAnswerList>();
        answers && answers->IsActive())
        return answers->Close();
    ShowList(true);
    if (std::size_t(first_) < boxes_.size()) BeginAt(*boxes_[std::size_t(first_)]->botonCrear);
}
void UICollectionShelf::Leave() {
    VideoOrder::CancelFirst(HouseRules::GetPlayer(), EOrderActions::OA_Collection);
    Out({});
}
void UICollectionShelf::OnButtonStore() {
    UITime::CallStar([self = Ref(this)] {
        if (!self) return;
        const HouseRules::Store store = self->GetStore();
        self->Out({});
        HouseRules::OpenWebShop(store);
    });
}

// ---- The list of items

void UICollectionShelf::FillData() {
    const int count = CountItems();
    tab_count = (count + BoxesPerTab - 1) / BoxesPerTab;
    current_tab = std::clamp(current_tab, 0, std::max(0, tab_count - 1));
    ShowTabs();
    ShowList(true);
    emptyNote->SetActive(count == 0);
    libraryPanel->Need("AboutHeat").SetActive(count > 0);
    for (const auto& box : boxes_) box->GetObject().SetActive(false);
    StopRoutine(filling_);
    filling_ = StartRoutine(IterateShelfContent(GetItems(current_tab * BoxesPerTab, BoxesPerTab)));
    Tutorial::CompleteObjective(EObjective::Estanteria);
}

// Fills one box in each frame, so that no frame takes long.
Routine UICollectionShelf::IterateShelfContent(std::vector<std::int64_t> items) {
    first_ = std::clamp(first_, 0, std::max(0, int(items.size()) - 1));
    if (items.empty()) BeginAt(*storeButton);
    for (std::size_t i = 0; i < items.size(); ++i) {
        UICollectionItemBox& box = GetBoxItem(i);
        box.Init(*this, items[i]);
        box.GetObject().NeedComponent<Widget>().Appear();
        if (int(i) == first_ && IsListShown()) BeginAt(*box.botonCrear);
        co_await NextFrame();
    }
}
UICollectionItemBox& UICollectionShelf::GetBoxItem(std::size_t position) {
    if (position >= boxes_.size())
        boxes_.emplace_back(&AddBox<UICollectionItemBox>(videoEntryPrefab, *scrollParent));
    return *boxes_[position];
}
UICollectionItemBox* UICollectionShelf::GetChosenBox() const {
    const auto chosen =
        std::ranges::find_if(boxes_, [](const auto& box) { return box->IsActive() && box->IsChosen(); });
    return chosen == boxes_.end() ? nullptr : chosen->Get();
}

bool UICollectionShelf::IsListShown() const {
    return libraryPanel->IsActiveSelf();
}
void UICollectionShelf::ShowList(bool shown) {
    if (listHeading_.empty()) listHeading_ = heading->text;
    heading->text = shown ? listHeading_ : LocaleManager::getLiteral("_shelf_which_video");
    libraryPanel->SetActive(shown);
    storeButton->GetObject().SetActive(shown && !Tutorial::IsRunning());
    if (shown) optionsPanel->GetObject().SetActive(false);
}

PlayerStateManager& UICollectionShelf::GetMaker() {
    return *Game::instance->GetPlayerFromId(HouseRules::GetPlayer().id_vidstar_collection, true);
}
void UICollectionShelf::OnButtonCreate(UICollectionItemBox& box) {
    if (!GamepadGUIController::HasTheSay(GetObject())) return;
    // Say this before the player chooses anything, because the list of orders can't be changed from here.
    PlayerStateManager& maker = GetMaker();
    if (const Refusal refusal = VideoOrder::WhyNotBegin(maker)) return maker.Explain(refusal);
    first_ = int(std::ranges::find(boxes_, &box) - boxes_.begin());
    ShowList(false);
    optionsPanel->Init(*this, box.GetItemId());
}
void UICollectionShelf::OnButtonSell() {
    if (UICollectionItemBox* const box = IsListShown() ? GetChosenBox() : nullptr) box->sellButton->Click();
}

// ---- Pages

void UICollectionShelf::ShowTabs() {
    pager->SetActive(tab_count > 1);
    const auto& places = tabs->GetObject().GetChildren();
    const int room = int(places.size());
    firstTab_ = std::clamp(current_tab - room / 2, 0, std::max(0, tab_count - room));
    for (int page = firstTab_; const auto& place : places) {
        place->SetActive(page < tab_count);
        place->NeedComponent<Tab>().text = Join(++page);
    }
    tabs->chosen = current_tab - firstTab_;
    previousButton->interactable = current_tab > 0;
    nextButton->interactable = current_tab < tab_count - 1;
}
void UICollectionShelf::OnTab(int page) {
    current_tab = page;
    FillData();
}
void UICollectionShelf::TurnPage(int by) {
    if (!IsListShown() || current_tab + by < 0 || current_tab + by >= tab_count) return;
    first_ = by > 0 ? 0 : BoxesPerTab - 1;
    OnTab(current_tab + by);
}
void UICollectionShelf::RBClick() {
    TurnPage(1);
}
void UICollectionShelf::LBClick() {
    TurnPage(-1);
}
void UICollectionShelf::OnScroll(PointerEvent& event) {
    if (event.scroll.y != 0 && !IsRunning(filling_)) TurnPage(event.scroll.y < 0 ? 1 : -1);
}
