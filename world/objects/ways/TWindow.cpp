#include "world/objects/ways/TWindow.h"

#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TWindow, TObject, trStartOuter, trEndInner)
