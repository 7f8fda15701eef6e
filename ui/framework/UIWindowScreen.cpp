/*
 * Fills a window when it opens and compares its work with the untouched state before it closes.
 * BeginWork stores what Work() gives, and LeaveWork asks only if Work() now gives something else.
 * A screen that doesn't override Work() compares two empty strings and so closes without a
 * question.
 */
#include "ui/framework/UIWindowScreen.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Button.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/scene/Game.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/tutorial/TutorialArrow.h"

using namespace platform;

COMPONENT_FROM(UIWindowScreen, UIGenericScreen, closeButton)

void UIWindowScreen::In(delegate_InFinished callback) {
    // Gets no callback, so that the caller's runs only after the window is filled.
    UIGenericScreen::In({});
    if (closeButton) ListenWhileEnabled(closeButton->clicked, [this] { OnButtonClose(); });
    if (Game::instance && !Game::instance->loading) FillData();
    if (callback) callback();
}

void UIWindowScreen::OnButtonClose() {
    LeaveWork([this] { Out({}); });
}

void UIWindowScreen::LeaveWork(std::function<void()> leave, std::string_view question) {
    if (Work() == untouched_) return leave();
    Ui::AskBeforeLoss(LocaleManager::getLiteral(question), LocaleManager::getLiteral("_drop_changes"),
                      LocaleManager::getLiteral("_keep_working"),
                      [self = Ref(this), leave = std::move(leave)](bool accepted) {
                          // The answer can come after the window is gone; leave may use it and is
                          // then dropped.
                          if (accepted && self) leave();
                      });
}

bool UIWindowScreen::HoldsLesson() const {
    const auto* const arrow = Tutorial::IsRunning() ? World::Get().FindComponent<TutorialArrow>() : nullptr;
    const SceneObject* at = arrow ? arrow->GetTarget() : nullptr;
    // If the arrow points at the close button, the lesson wants the window closed, so it doesn't
    // hold it.
    if (closeButton && at == &closeButton->GetObject()) return false;
    while (at && at != &GetObject()) at = at->GetParent();
    // Null if there was no target, or if the climb went past the root without meeting this window.
    return at != nullptr;
}

SceneObject& UIWindowScreen::Instantiate(std::string_view path, SceneObject& list) {
    return World::Get().Instantiate(path, &list);
}

void UIWindowScreen::Clear(SceneObject& list) {
    for (const auto& box : list.GetChildren()) {
        // Hidden first, so that an old box isn't seen beside the new ones should it be destroyed a
        // little later.
        box->SetActive(false);
        box->Destroy();
    }
}

void UIWindowScreen::BeginAt(Button& button) {
    if (GamepadGUIController::instance) GamepadGUIController::instance->SetFirstItem(&button);
}
