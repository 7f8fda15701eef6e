#include "ui/info/talents/UITalents.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Tabs.h"
#include "services/interface/Tutorial.h"
#include "services/messages/Messages.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "ui/framework/UIController.h"
#include "ui/hud/HudRules.h"
#include "ui/hud/UIGame.h"
#include "ui/info/talents/UITalent.h"
#include "ui/info/talents/UITalentTree.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/notifications/UINotification.h"

using namespace platform;

COMPONENT_FROM(UITalents, UIWindowScreen, titleTalentsChannel, activesGaming, activesMusica, activesCocina,
               activesModa, pasivesTalent, ButtonsTabs, buttonClose)

namespace {
constexpr int actives = 0, pasives = 1;  // tabs
}

void UITalents::In(delegate_InFinished callback) {
    UIWindowScreen::In({});
    using Input = InputEventManager;
    ListenWhileEnabled(Input::OnHUDOption, [this](HUDOptions option) { OnHUDOption(option); });

    ListenToKey(Input::OnTabLeft, [this] { ToActives(); });
    ListenToKey(Input::OnTabRight, [this] { ToPasives(); });
    ListenWhileEnabled(ButtonsTabs->picked, [this](int tab) { ShowPage(tab); });
    ListenWhileEnabled(buttonClose->clicked, [this] { OnButtonClose(); });
    EventMessagingManager::TriggerEvent(EventDisableNotification(int(UINotification::EType::TALENT_POINT)));
    UIController::instance->uiGame->ShowNotifications(false);
    if (callback) callback();
}

void UITalents::Out(delegate_OutFinished callback) {
    UIController::instance->uiGame->ShowNotifications(true);
    UIGenericScreen::Out(std::move(callback));
}

void UITalents::FillData() {
    if (!HudRules::RunningGame()) return;
    const ChannelType channel = Engine::GetChannelType();
    titleTalentsChannel->text = LocaleManager::getLiteral("player_talents_channel", "channel_name",
                                                          ChannelDAO::GetChannelTypeName(channel));
    activesTalent = channel == ChannelType::Gaming   ? activesGaming
                    : channel == ChannelType::Music  ? activesMusica
                    : channel == ChannelType::Cocina ? activesCocina
                    : channel == ChannelType::Moda   ? activesModa
                                                     : nullptr;
    ToActives();
}

void UITalents::ToActives() {
    ShowPage(actives);
}
void UITalents::ToPasives() {
    ShowPage(pasives);
}

void UITalents::ShowPage(int tab) {
    ButtonsTabs->chosen = tab;
    Show(activesTalent, tab == actives);
    Show(pasivesTalent, tab == pasives);
    if (const Ref<UITalentTree>& page = tab == actives ? activesTalent : pasivesTalent)
        Focus::Set(page->LastTalentHovered.Get());
}

void UITalents::OnHUDOption(HUDOptions op) {
    if (op == HUDOptions::Talents) OnButtonClose();
}

void UITalents::OnButtonClose() {
    if (Tutorial::IsRunning()) return Tutorial::RemindOfTask();
    UIController& screens = *UIController::instance;
    if (!screens.HideAndActiveLastScreen()) Out({});
    screens.uiGame->ReturnToMenu();
}
