#include "minigames/restaurant/screens/UIDesafioCocinaColab.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIDesafioCocinaColab)

void UIDesafioCocinaColab::init(int, const BaseGameData&, std::vector<Cook>, UIDesafioCocina&, int) {
    UNBUILT;
}
void UIDesafioCocinaColab::initEmpty() {
    UNBUILT;
}
void UIDesafioCocinaColab::onSelectColab(Cook) {
    UNBUILT;
}
void UIDesafioCocinaColab::clearSelection() {
    UNBUILT;
}
void UIDesafioCocinaColab::onClickOpenColabs() {
    UNBUILT;
}
void UIDesafioCocinaColab::onCloseSelectColab() {
    UNBUILT;
}
void UIDesafioCocinaColab::onClickDeleteSelection() {
    UNBUILT;
}
