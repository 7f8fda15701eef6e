#include "ui/phone/UIPublishBox.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(UIPublishBox)
