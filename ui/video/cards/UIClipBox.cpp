#include "ui/video/cards/UIClipBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIClipBox)

void UIClipBox::Fill(const DAO::Action_card* card) {
    UNBUILT;
}
