#include "ui/info/home/UIWorkBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIWorkBox)

void UIWorkBox::Init(const DAO::Jobs_data& job) {
    UNBUILT;
}
void UIWorkBox::ButtonAcceptJob() {
    UNBUILT;
}
