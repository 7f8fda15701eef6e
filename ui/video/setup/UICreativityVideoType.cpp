#include "ui/video/setup/UICreativityVideoType.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UICreativityVideoType)

void UICreativityVideoType::setNumPosibleVideos(int count) {
    UNBUILT;
}
void UICreativityVideoType::setNumCompletedVideos(int count) {
    UNBUILT;
}
void UICreativityVideoType::setActive() {
    UNBUILT;
}
void UICreativityVideoType::setSelected() {
    UNBUILT;
}
void UICreativityVideoType::setDisabled() {
    UNBUILT;
}
void UICreativityVideoType::SetAvailable(bool available) {
    UNBUILT;
}
