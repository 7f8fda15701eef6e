#include "minigames/restaurant/kitchen/UIToppingView.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/ProgressBar.h"

COMPONENT_FROM(UIToppingView, BaseUIView, progressBar)
COMPONENT_FROM(UIDrinkView, UIToppingView)
