#include "ui/popups/UILevelUpItem.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(UILevelUpItem, image, imageTienda, textup, textNum, textExtra)
