#include "tools/clothes/UITestCustomizerConverterGrid.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UITestCustomizerConverterGrid)

void UITestCustomizerConverterGrid::Start() {
    UNBUILT;
}
