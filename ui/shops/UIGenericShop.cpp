#include "ui/shops/UIGenericShop.h"

#include <chrono>

#include "platform/input/Input.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/ScrollView.h"
#include "platform/ui/widgets/Tabs.h"
#include "services/interface/Tutorial.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Purse.h"
#include "simulation/scene/Game.h"
#include "ui/framework/Hud.h"
#include "ui/framework/UIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/shops/UIGenericShopItemBox.h"
#include "ui/widgets/TabKeys.h"

using namespace platform;

COMPONENT(UIGenericShop, originalItemBox, content, tabs, loading, emptyNote)

void UIGenericShop::OnEnable() {
    if (!tabs) return;
    ListenWhileEnabled(InputEventManager::OnTabLeft, [this] { OnTabKey(-1); });
    ListenWhileEnabled(InputEventManager::OnTabRight, [this] { OnTabKey(1); });
}

// Removes the boxes when the shop closes, to free their pictures: each visit makes new ones.
void UIGenericShop::OnDisable() {
    if (content) ClearBoxes();  // the shop for songs has pages instead of boxes
}

void UIGenericShop::OnTabKey(int by) {
    if (!UIController::instance->IsTherePopupVisible() && !Input::IsTyping()) StepTab(*tabs, by);
}

// ---- The list of offers

void UIGenericShop::ClearBoxes() {
    StopRoutine(filling_);
    for (const Ref<UIGenericShopItemBox>& box : std::exchange(genericItemBoxList, {})) {
        box->GetObject().SetActive(false);
        box->GetObject().Destroy();
    }
    loading->SetActive(false);
    emptyNote->SetActive(false);
}

void UIGenericShop::FillBoxes(std::size_t count, BoxFiller fill) {
    if (!IsActive() || Game::instance->loading) return;
    ClearBoxes();
    content->ScrollTo(0);
    emptyNote->SetActive(count == 0);
    filling_ = StartRoutine(MakeBoxes(count, std::move(fill)));
}

// Makes boxes for about 4 milliseconds in each frame, because each box may load a picture from the disk.
Routine UIGenericShop::MakeBoxes(std::size_t count, BoxFiller fill) {
    using Clock = std::chrono::steady_clock;
    constexpr std::chrono::milliseconds unnoticed(4);
    loading->SetActive(true);
    Clock::time_point begun;
    for (std::size_t i = 0; i < count; ++i) {
        if (Clock::now() - begun > unnoticed) {
            co_await NextFrame();
            begun = Clock::now();
        }
        UIGenericShopItemBox& box = GetItemBox();
        fill(i, box);
        if (i == 0 && !Focus::Get() && !UIController::instance->IsTherePopupVisible())
            Focus::Set(box.button.Get());
    }
    loading->SetActive(false);
}

UIGenericShopItemBox& UIGenericShop::GetItemBox() {
    auto& box = World::Get()
                    .Instantiate(originalItemBox, &content->GetObject())
                    .NeedComponent<UIGenericShopItemBox>();
    genericItemBoxList.emplace_back(&box);
    return box;
}

// ---- Buying

void UIGenericShop::Refuse(std::string_view textKey) {
    Explain(LocaleManager::getLiteral(textKey));
}

void UIGenericShop::Explain(const std::string& text) {
    if (!UIController::instance->IsTherePopupVisible() && !Tutorial::IsRunning())
        UIController::instance->ShowAlertPopup(text);
}

bool UIGenericShop::CanPay(float price) const {
    if (!delivers) return Refuse("_shop_for_colleagues"), false;
    if (::CanPay(price)) return true;
    Refuse("_shop_no_money_desc");
    return false;
}
