#include "ui/shops/UIButtonMainShop.h"

#include "platform/input/Pointer.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"

using namespace platform;

COMPONENT_FROM(UIButtonMainShop, Control, backing, front, lock, title, line, newNotification)

UIButtonMainShop& UIButtonMainShop::Add(SceneObject& parent, const Sign& sign) {
    auto& tile =
        World::Get().Instantiate("New_GUI/UIShop/ShopTile", &parent).NeedComponent<UIButtonMainShop>();
    tile.interactable = sign.isOpen;
    tile.canFocus = sign.isOpen;
    tile.backing->fill = sign.isOpen ? sign.tint : Style::lip.Alpha(.45f);
    tile.front->picture = Picture::Load(sign.picture);
    tile.backing->grey = !sign.isOpen;
    tile.backing->alpha = sign.isOpen ? 1 : .6f;
    tile.lock->GetObject().SetActive(!sign.isOpen);
    tile.title->text = sign.name;
    tile.title->tone = sign.isOpen ? Style::ink : Style::dim;
    tile.line->text = sign.line;
    tile.newNotification->SetActive(sign.hasNews);
    return tile;
}

float UIButtonMainShop::FocusRadius() const {
    return 18;
}

void UIButtonMainShop::OnClicked() {
    Pointer::EndClicks(Pointer::slowDoubleClick);  // so that a double click buys nothing in there
}

void UIButtonMainShop::Paint(Painter& painter, const Rect& box) {
    Panel::Coat coat = Panel::CoatOf(Surface::Card);
    coat.fill =
        Mix(Mix(coat.fill, Style::sunTint, HoverAmount()), Style::sand, std::clamp(PressAmount(), 0.f, 1.f));
    if (IsDisabled()) coat = {.fill = Style::flat, .corners = coat.corners};
    coat.below = coat.fill;
    Panel::Paint(painter, box, coat);
}
