/*
 * Fits the widget on each Update, with the scarcer side of the parent deciding.
 */
#include "ui/video/WideScreen.h"

#include <algorithm>

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Widget.h"

using namespace platform;

COMPONENT(WideScreen)

void WideScreen::Fit() {
    const vec2 room = GetObject().GetParent()->NeedComponent<Widget>().GetSize();
    Widget& screen = GetObject().NeedComponent<Widget>();
    // A parent of 1000 by 400 gives 800 by 400, one of 600 by 400 gives 600 by 300.
    const float width = std::min(room.x, 2 * room.y);
    screen.width = width, screen.height = width / 2;
}
