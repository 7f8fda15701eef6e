#include "ui/menu/UIMainLoad.h"

#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/ListRow.h"
#include "services/saving/SaveGameDataManager.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/menu/UIMainController.h"
#include "ui/menu/UIMainPanelSlot.h"
#include "ui/menu/UIPopupAlert.h"

using namespace platform;

COMPONENT(UIMainLoad, contents, nothing, back, popup)

void UIMainLoad::PreInit() {
    const std::vector<std::string> slots = SaveGameDataManager::Instance().GetSlots();
    LogInfo("PreInit MainLoad numSlots ", slots.size());
    slotList.clear();
    for (const std::string& name : slots) {
        UIMainPanelSlot* const card = GetBoxItem(int(slotList.size()));
        card->Fill(*this, name, popup, {});
        slotList.emplace_back(card);
        LogInfo("new panelslot file ", name);
    }
}

UIMainPanelSlot* UIMainLoad::GetBoxItem(int listPos) {
    SceneObject& card = World::Get().Instantiate("New_GUI/Menu/SaveSlot", contents.Get());
    card.name = Join(listPos + 1);
    return &card.NeedComponent<UIMainPanelSlot>();
}

void UIMainLoad::RefreshSlots() {
    LogInfo("RefreshSlots");
    for (const Ref<UIMainPanelSlot>& card : slotList)
        if (card) card->GetObject().Destroy();
    PreInit();
}

void UIMainLoad::In(DelegateOnFinish callback) {
    UIMainScreen::In(std::move(callback));
    LogInfo("slotList.Count UIMainLoad.In() ", slotList.size());
    for (const Ref<UIMainPanelSlot>& card : slotList) card->Prepare();
    const auto first = std::ranges::find_if(
        slotList, [](const Ref<UIMainPanelSlot>& card) { return card->GetObject().IsActiveSelf(); });
    nothing->SetActive(first == slotList.end());
    if (GamepadGUIController::instance)
        GamepadGUIController::instance->SetFirstItem(
            first == slotList.end() ? static_cast<Control*>(back.Get()) : (*first)->buttonLoad.Get());
}

void UIMainLoad::enableAllSlots() {
    for (const Ref<UIMainPanelSlot>& card : slotList) card->buttonLoad->interactable = true;
}

void UIMainLoad::OnCancel() {
    UIMainController::GetInstance()->ChangeScreen(UIMainController::MAIN_SCREEN::MAIN);
}
void UIMainLoad::OnEnable() {
    ListenWhileEnabled(back->clicked, [this] { OnCancel(); });
}
