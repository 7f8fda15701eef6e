#include "ui/channel/UIEncargosBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIEncargosBox)

void UIEncargosBox::Init(UIEncargos& parent, StoryBoxType boxtype, DAO::Story& storyDB) {
    UNBUILT;
}
void UIEncargosBox::OnSelect() {
    UNBUILT;
}
