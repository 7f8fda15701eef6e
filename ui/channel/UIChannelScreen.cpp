#include "ui/channel/UIChannelScreen.h"

#include <cmath>

#include "data/tables/Channel.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Counter.h"
#include "platform/ui/widgets/Field.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Tabs.h"
#include "services/messages/Messages.h"
#include "services/texts/LocaleManager.h"
#include "services/texts/ShortNumber.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelScreens.h"
#include "simulation/engine/Engine.h"
#include "ui/channel/UIChannelSectionCompanies.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/widgets/TabKeys.h"

using namespace platform;

COMPONENT_FROM(UIChannelScreen, UIMenuScreen, channelType, tabs, ButtonsTabs, subscribers, money, channelName,
               nameField, renameButton)

static constexpr float lateChange = .25f;  // seconds until the news of a strike leads on to the tab of videos

void UIChannelScreen::Awake() {
    Listen(ButtonsTabs->picked, [this](int tab) { OnButtonTabClicked(tab); });
    if (!renameButton) return;
    Listen(renameButton->clicked, [this] { BeginRenaming(); });
    Listen(nameField->entered, [this](const std::string&) { ChannelNameChangedEnd(); });
}

void UIChannelScreen::In(delegate_InFinished callback) {
    const bool findInfraction = FindGiven<ChannelPage>() && Given<ChannelPage>().findInfraction;
    TakeGiven();
    UIMenuScreen::In(std::move(callback));
    CloseOnKeyOf(channelType);
    ListenToKey(InputEventManager::OnTabLeft, [this] { StepTab(*ButtonsTabs, -1); });
    ListenToKey(InputEventManager::OnTabRight, [this] { StepTab(*ButtonsTabs, 1); });
    ListenWhileEnabled(Message<EventMoneyChange>(), [this](const auto&) { FillHeader(); });
    if (findInfraction) CallLater(lateChange, [this] { StepTab(*ButtonsTabs, 1); });
}

// Chooses the tab that was asked for, but only once: when the player comes back from another screen, the
// current tab stays.
void UIChannelScreen::TakeGiven() {
    if (given.has_value()) current_tab = 0;
    if (const auto* page = FindGiven<NetworksPage>(); page && !page->companyNameToOpen.empty()) {
        current_tab = 1;
        GetObject().FindComponent<UIChannelSectionCompanies>()->companyNameToOpen = page->companyNameToOpen;
    }
    given.reset();
}

void UIChannelScreen::FillData() {
    FillHeader();
    ButtonsTabs->chosen = current_tab;
    for (int tab = 0; tab < std::ssize(tabs); ++tab) Show(tabs[std::size_t(tab)], tab == current_tab);
    UIChannelScreenSection& section = *tabs[std::size_t(current_tab)];
    section.FillData(*ChannelDAO::getChannel());
    section.force_update = false;
    BeginIn(section);
}

// With keys or gamepad, the player begins at the page's first control, or at its tab if there is none.
void UIChannelScreen::BeginIn(const UIChannelScreenSection& section) {
    const std::vector<Control*> controls = section.GetObject().FindComponents<Control>(false);
    const auto first = std::ranges::find_if(
        controls, [](const Control* one) { return one->canFocus && one->IsUsable() && one->IsVisible(); });
    GamepadGUIController::instance->SetFirstItem(
        first != controls.end() ? *first
                                : ButtonsTabs->GetObject().FindComponents<Tab>()[std::size_t(current_tab)]);
}

void UIChannelScreen::FillHeader() {
    const DAO::Channel& channel = *ChannelDAO::getChannel();
    subscribers->text = ShortNumberReached(double(channel.Subscribers));
    money->text = LocaleManager::formatMoney(std::floor(Engine::Get()->Money()), 0);
    if (!channelName) return;
    channelName->text = channel.Name;
    Show(channelName, true);
    Show(nameField, false);
}

void UIChannelScreen::OnButtonTabClicked(int tab) {
    current_tab = tab;
    AfterTabMoved([this] {
        FillData();
        tabs[std::size_t(current_tab)]->GetObject().NeedComponent<Widget>().Appear();
    });
}

void UIChannelScreen::ForceUpdate() {
    for (const Ref<UIChannelScreenSection>& section : tabs) section->force_update = true;
}

// ---- The channel's name.

void UIChannelScreen::BeginRenaming() {
    if (!nameField->IsTyping()) StartRoutine(Renaming());
}

Routine UIChannelScreen::Renaming() {
    Show(channelName, false);
    Show(nameField, true);
    const std::string before = ChannelDAO::getChannel()->Name;
    nameField->text = before;
    co_await NextFrame();  // the press that began the renaming must be over
    Focus::Set(nameField.Get());
    nameField->StartTyping();
    nameField->SelectAll();
    co_await Until([this] { return !nameField->IsTyping(); });
    const bool isLeftByKey = nameField->IsFocused();
    ChannelDAO::getChannel()->Name == before ? FillHeader() : FillData();
    if (isLeftByKey) Focus::Set(renameButton.Get());
}

// The player may also end the typing by closing the screen, so this changes nothing that is seen.
void UIChannelScreen::ChannelNameChangedEnd() {
    const std::string name(Trim(nameField->text.Get()));
    if (name.empty()) return;
    ChannelDAO::getChannel()->Name = name;
    LocaleManager::SetGameVar("channel", name);
    ForceUpdate();
}
