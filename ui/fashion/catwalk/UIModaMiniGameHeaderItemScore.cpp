#include "ui/fashion/catwalk/UIModaMiniGameHeaderItemScore.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Icon.h"
#include "ui/fashion/catwalk/GarmentSigns.h"

COMPONENT(UIModaMiniGameHeaderItemScore, icon, goodBox, badBox)

void UIModaMiniGameHeaderItemScore::Init(std::int64_t kind, bool isGood) {
    icon->icon = SignOfGarment(kind);
    platform::Show(goodBox, isGood);
    platform::Show(badBox, !isGood);
}
