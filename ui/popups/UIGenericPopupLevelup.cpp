/*
 * Celebrates a new level. Show fills the lines and opens the popup with the old level still on the
 * label; a moment later LevelUp puts in the new number and fades in the lines. Closing it makes
 * UISpawner cheer.
 */
#include "ui/popups/UIGenericPopupLevelup.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "services/sound/SoundManager.h"
#include "ui/hud/menus/UISpawner.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/popups/UILevelUpItem.h"

using namespace platform;

COMPONENT_FROM(UIGenericPopupLevelup, UIGenericPopup, level, list, buttonClose)

void UIGenericPopupLevelup::Awake() {
    Listen(buttonClose->clicked, [this] { ButtonClose(); });
}

void UIGenericPopupLevelup::Show(const Data& data) {
    shown_ = data;
    lvl = data.level;
    // For level 5 the label reads 4 until LevelUp runs, .05 seconds later, so the number is seen
    // to change.
    level->text = ToText(std::int64_t(lvl - 1));
    std::size_t row = 0;
    // Lines are filled from the top and spare ones hidden. Items beyond the number of lines are
    // not shown.
    for (const Ref<UILevelUpItem>& line : list) {
        const bool isUsed = row < data.datalevelupItems.size();
        line->GetObject().SetActive(isUsed);
        if (isUsed) line->Fill(data.datalevelupItems[row++]);
    }
    In({}, data.callbackResult);
    CallLater(.05f, [this] { LevelUp(); });
    SoundManager::playSound("levelup");
}

// Shows the new level large at first, and then fades in the lines one after the other.
void UIGenericPopupLevelup::LevelUp() {
    level->text = ToText(std::int64_t(lvl));
    level->scale = 1.6f;
    level->ScaleTo(1);
    float delay = 0;
    for (const Ref<UILevelUpItem>& line : list) {
        auto& widget = line->GetObject().NeedComponent<Widget>();
        widget.alpha = 0;
        // The delay grows before it is used: the first line waits .12 seconds, the second .24.
        // Hidden lines come last, so their turns leave no gap.
        GetTweens().Start(Style::screenFades, Ease::Linear,
                          [line](float t) { line->GetObject().NeedComponent<Widget>().alpha = t; }, {},
                          {.delay = delay += .12f});
    }
}

void UIGenericPopupLevelup::ButtonClose() {
    if (!HasINAnimationEnded) return;
    Out({});
    UISpawner::CheerForLevel();
}
