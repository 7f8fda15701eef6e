#include "ui/video/comments/UICommentBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "simulation/vidstar/VidstarController.h"

COMPONENT(UICommentBox)

void UICommentBox::Init(const DAO::Video_comment& videoComment, const DAO::Video& video) {
    UNBUILT;
}
void UICommentBox::showInfoInstant() {
    UNBUILT;
}
void UICommentBox::StartTextAnimation() {
    UNBUILT;
}
void UICommentBox::EndTextAnimation() {
    UNBUILT;
}
