#include "ui/channel/UIGraphicBar.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIGraphicBar)

void UIGraphicBar::FillBar(float value, float max, DAO::Video& video, int data_type) {
    UNBUILT;
}
void UIGraphicBar::OnVideoDetailsClick() {
    UNBUILT;
}
