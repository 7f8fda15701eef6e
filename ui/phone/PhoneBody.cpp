#include "ui/phone/PhoneBody.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Panel.h"

using namespace platform;

COMPONENT(PhoneBody, glass, glassCorners, wallpaper, wallpaperBelow)

void PhoneBody::Hold(Panel& screen) const {
    screen.margin = glass;
    screen.corners = Corners(glassCorners);
    screen.fill = wallpaper;
    screen.fillBelow = wallpaperBelow;
}
