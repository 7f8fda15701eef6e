#include "ui/phone/PhoneApp.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"
#include "services/texts/LocaleManager.h"

using namespace platform;

COMPONENT_FROM(PhoneApp, Control, icon, textKey)

static constexpr float tile = 52, corners = 15, between = 7, beside = 3;
static constexpr float share = 66.4f;  // a fifth of the dock

vec2 PhoneApp::MeasureContent(vec2 room) {
    name_.Set(LocaleManager::getLiteral(textKey), {.size = 15, .bold = true, .wraps = false, .smallest = 11});
    needed_ = std::max(tile, name_.Fit(endless).x) + 2 * beside;
    return {std::min(std::max(share, needed_), room.x), tile + between + name_.GetLineHeight()};
}

// Beside a long name, the tiles with short ones stand closer together.
float PhoneApp::SpareWidth() const {
    return std::max(share - needed_, 0.f);
}

Rect PhoneApp::FocusBox(Rect box) const {
    return {box.Centre().x - tile / 2, box.y, tile, tile};
}

void PhoneApp::Paint(Painter& painter, const Rect& box) {
    using namespace Style;
    Rect face = FocusBox(box);
    face.y += 2 * (PressAmount() - HoverAmount());
    const bool isLocked = IsDisabled();
    if (!isLocked) painter.Shadow(face, corners, rest);
    painter.Box(face, corners, isLocked ? flat : isOpen ? Style::accent : Mix(white, hover, HoverAmount()));
    painter.state.isGrey = isLocked;
    painter.Icon(icon.Get(), face.Centre(), 30);
    painter.state.isGrey = false;
    if (isLocked) {
        const vec2 corner(face.Right() - 5, face.y + 5);
        painter.Disc(corner, 12, white);
        painter.Disc(corner, 10, ink);
        painter.Icon("lock", corner, 12, white);
    }
    name_.Fit(box.width - 2);  // a long name gets smaller, so that it doesn't touch the next one
    painter.TextInCentre(name_, {box.x, box.y + tile + between, box.width, name_.GetLineHeight()},
                         isLocked ? dim
                         : isOpen ? accentDark
                                  : ink);
}
