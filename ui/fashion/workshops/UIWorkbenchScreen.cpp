#include "ui/fashion/workshops/UIWorkbenchScreen.h"

#include <cmath>

#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Counter.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Tabs.h"
#include "services/interface/Tutorial.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/fashion/WorkshopJobs.h"
#include "ui/input/InputEventManager.h"
#include "ui/tutorial/TutorialManager.h"
#include "ui/widgets/TabKeys.h"
#include "world/objects/HouseRules.h"

using namespace platform;

COMPONENT_FROM(UIWorkbenchScreen, UIWindowScreen, sections, sectionTitle, hint, playerImageCopy, purse)

void UIWorkbenchScreen::In(delegate_InFinished callback) {
    UIWindowScreen::In({});
    const auto showClose = [this] { closeButton->GetObject().SetActive(!Tutorial::IsRunning()); };
    showClose();
    ListenWhileEnabled(TutorialManager::OnTutorialChange, [=](EObjective) { showClose(); });
    ListenToKey(InputEventManager::OnTabLeft, [this] { StepTab(*sections, -1); });
    ListenToKey(InputEventManager::OnTabRight, [this] { StepTab(*sections, 1); });
    if (callback) callback();
}

void UIWorkbenchScreen::Out(delegate_OutFinished callback) {
    model_.Release();
    UIWindowScreen::Out(std::move(callback));
}

void UIWorkbenchScreen::Begin(Rect partOfPicture) {
    if (!HouseRules::IsOrdered(EOrderActions::OA_CreateModaSet)) WorkshopJobs::FinishAll();
    purse->text = LocaleManager::formatMoney(std::floor(Engine::Get()->Money()), 0);
    model_.Show(*playerImageCopy, partOfPicture);
}

void UIWorkbenchScreen::ClickWithKey(Button& payButton) {
    ListenToKey(InputEventManager::OnAlt1, [&payButton] {
        if (payButton.IsActive()) payButton.Click();
    });
}
