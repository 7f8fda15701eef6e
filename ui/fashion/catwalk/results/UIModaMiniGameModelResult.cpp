#include "ui/fashion/catwalk/results/UIModaMiniGameModelResult.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaMiniGameModelResult)

void UIModaMiniGameModelResult::Init(std::vector<EQTEResult> qteResults) {
    UNBUILT;
}
void UIModaMiniGameModelResult::DefaultScreen() {
    UNBUILT;
}
platform::Routine UIModaMiniGameModelResult::ShowResults() {
    UNBUILT;
    co_return;
}
