#include "ui/shops/UIButtonMainShop.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "services/texts/LocaleManager.h"
#include "ui/shops/Stores.h"

using namespace platform;

COMPONENT_FROM(UIButtonMainShop, Control, backing, emoji, lock, title, line)

void UIButtonMainShop::Show(const Store& store, bool isUnlocked) {
    const bool isOpen = isUnlocked && store.IsBuilt();
    GetObject().name = NameOf(store.type);
    interactable = isOpen;
    canFocus = isOpen;
    backing->fill = isOpen ? store.tint : Style::lip.Alpha(.45f);
    emoji->icon = store.Emoji();
    emoji->grey = !isOpen;
    emoji->alpha = isOpen ? 1 : .6f;
    lock->GetObject().SetActive(!isOpen);
    title->text = store.Text("name");
    title->tone = isOpen ? Style::ink : Style::dim;
    line->text = store.IsBuilt() ? store.Text(isUnlocked ? "sells" : "opens")
                                 : LocaleManager::getLiteral("_shop_not_built", "goods", store.Text("sells"));
}

float UIButtonMainShop::FocusRadius() const {
    return 18;
}

void UIButtonMainShop::Paint(Painter& painter, const Rect& box) {
    Panel::Coat coat = Panel::CoatOf(Surface::Card);
    coat.fill =
        Mix(Mix(coat.fill, Style::sunTint, HoverAmount()), Style::sand, std::clamp(PressAmount(), 0.f, 1.f));
    if (IsDisabled()) coat = {.fill = Style::flat, .corners = coat.corners};
    coat.below = coat.fill;
    Panel::Paint(painter, box, coat);
}
