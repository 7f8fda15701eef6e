#include "ui/video/comments/UIVideoComments.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "ui/video/comments/UICommentBox.h"

COMPONENT_FROM(UIVideoComments, UIGenericScreen, commentRows)

void UIVideoComments::OnButtonClose() {
    UNBUILT;
}
void UIVideoComments::OnSkip() {
    UNBUILT;
}
void UIVideoComments::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIVideoComments::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIVideoComments::FillData() {
    UNBUILT;
}
void UIVideoComments::OnDisable() {
    UNBUILT;
}
