#include "ui/video/comments/UIBoxComments.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/video/comments/UIBoxCommentsHintsLearned.h"

COMPONENT(UIBoxComments, hintsLearned)

void UIBoxComments::Show(DAO::Video& video, std::int64_t vidstarId) {
    UNBUILT;
}
void UIBoxComments::ShowTweet(std::string_view text, PlayerStateManager& character) {
    UNBUILT;
}
void UIBoxComments::Hide() {
    UNBUILT;
}
DAO::Video_comment* UIBoxComments::getNextComment() {
    return UNBUILT;
}
void UIBoxComments::resetCommentcount() {
    UNBUILT;
}
void UIBoxComments::Anotar(const DAO::Video_comment& comment) {
    UNBUILT;
}
void UIBoxComments::endComments() {
    UNBUILT;
}
void UIBoxComments::calcBufs() {
    UNBUILT;
}
void UIBoxComments::EndBar() {
    UNBUILT;
}
void UIBoxComments::UpdateFloorVisibility() {
    UNBUILT;
}
void UIBoxComments::EnableCosmetic() {
    UNBUILT;
}
void UIBoxComments::DisableCosmetic() {
    UNBUILT;
}
void UIBoxComments::Awake() {
    UNBUILT;
}
void UIBoxComments::OnDisable() {
    UNBUILT;
}
void UIBoxComments::Update() {
    UNBUILT;
}
