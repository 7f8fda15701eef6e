// Screens that UIController opens with something to show, and portraits for popups.
#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "platform/render/Texture.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UIGenericScreen.h"

void UIController::ShowStats(VidstarController* vidstar, EPopup parentScreen, bool fromBoxmenu,
                             Callback callback) {
    UNBUILT;
}
void UIController::ShowProfile(VidstarController* npc, bool contratar, EPopup parentScreen,
                               bool fromBoxmenu) {
    UNBUILT;
}
void UIController::ShowProfileFromPipper(VidstarController* npc) {
    UNBUILT;
}
void UIController::ShowVideoDetail(DAO::Video* v) {
    UNBUILT;
}
void UIController::ShowPopupNewCard(std::vector<DAO::Action_card*> cards) {
    UNBUILT;
}
void UIController::ShowCardsGameScreen(VideoMaker* vm, Callback callback) {
    UNBUILT;
}
void UIController::ShowCreativityScreen(VideoMaker* vm) {
    UNBUILT;
}
void UIController::ShowVideoResult(VideoMaker* vm) {
    UNBUILT;
}
void UIController::LateShowVideo() {
    ShowScreen(EPopup::VideoResult);
}
void UIController::ShowMissionBrief(Story* s) {
    UNBUILT;
}
void UIController::ShowVideo(EPopup screen, DAO::Video* video) {
    UNBUILT;
}
void UIController::ShowGameOver(std::string_view title, std::string_view text) {
    UNBUILT;
}
void UIController::TellOfNewCards() {
    UNBUILT;
}

void UIController::GetPhoto(VidstarController* vidstar, std::function<void(Sprite)> callback) {
    UNBUILT;  // until portraits can be made, popups show none
    callback(nullptr);
}
void UIController::GetFriendFace(std::function<void(Sprite)> callback) {
    UNBUILT;
}
void UIController::GetOldMeFace(std::function<void(Sprite)> callback) {
    UNBUILT;
}
void UIController::GetPersonRender(VidstarController* controller,
                                   std::function<void(std::shared_ptr<platform::Texture>, int id)> callback) {
    UNBUILT;
}
void UIController::ReleasePersonRender(int id) {
    UNBUILT;
}

bool UIController::IsMiniGameVisible() const {
    return UNBUILT;
}
bool UIController::pedoMostrarPopUps() const {
    UNBUILT;  // not in a concert that one plays
    return true;
}
bool UIController::MayShowPopups() const {
    UNBUILT;  // not while the player plays, cooks or edits
    return true;
}
