#include "ui/fashion/catwalk/results/UIModaMiniGameModelResultItem.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaMiniGameModelResultItem)

void UIModaMiniGameModelResultItem::DefaultScreen() {
    UNBUILT;
}
void UIModaMiniGameModelResultItem::ShowScore(bool isGood, std::int64_t score) {
    UNBUILT;
}
void UIModaMiniGameModelResultItem::Init(bool isGood, std::int64_t score) {
    UNBUILT;
}
