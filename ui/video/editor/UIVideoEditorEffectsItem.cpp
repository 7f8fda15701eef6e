#include "ui/video/editor/UIVideoEditorEffectsItem.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "ui/video/editor/VideoEditManager.h"

COMPONENT(UIVideoEditorEffectsItem, editor, active)

void UIVideoEditorEffectsItem::FillData(const DAO::Video_editor_effects& row, VideoEditManager& editor) {
    UNBUILT;
}
bool UIVideoEditorEffectsItem::isAvailable() const {
    return UNBUILT;
}
void UIVideoEditorEffectsItem::CheckCanBuy() {
    UNBUILT;
}
void UIVideoEditorEffectsItem::ButtonClick() {
    UNBUILT;
}
