#include "ui/fashion/catwalk/results/UIModaMiniGameResult.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaMiniGameResult)

void UIModaMiniGameResult::Init() {
    UNBUILT;
}
void UIModaMiniGameResult::OnButtonClose() {
    UNBUILT;
}
std::int64_t UIModaMiniGameResult::GetPercentage() const {
    return UNBUILT;
}
