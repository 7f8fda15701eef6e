#include "minigames/restaurant/screens/UIColabBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIColabBox)

void UIColabBox::init(platform::Ref<VidstarController>, bool, const BaseGameData::ToolData&,
                      UIDesafioCocinaColab&) {
    UNBUILT;
}
void UIColabBox::onSelectColab() {
    UNBUILT;
}
