#include "ui/framework/UIController.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "platform/render/Texture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Canvas.h"
#include "ui/notifications/UINotificationsManager.h"
#include "ui/popups/UIGenericPopupBi.h"
#include "ui/popups/UIGenericPopupCPM.h"
#include "ui/popups/UIGenericPopupLevelup.h"
#include "ui/popups/UIGenericPopupMarkExam.h"
#include "ui/popups/UIGenericPopupMiniHistoria.h"
#include "ui/popups/UIGenericPopupRival.h"
#include "ui/popups/UIMenuConfirmation.h"
#include "ui/tutorial/UITutorial.h"

COMPONENT(UIController, canvasHUD, canvasExtra, canvasNotification, canvasScreens, canvasPopups,
          canvasTutorial, uiGameOver, screenscontainer, uiNotificationsManager, screenLoadingAlert,
          tutorial, popBi, popupMark, popLevelup, popRival, popMiniHistorias, pupupCPM, globalAlertPopup,
          notificationLevelUp)

platform::Ref<UIController> UIController::instance;

void UIController::ShowScreen(EPopup pop, Callback callback) {
    UNBUILT;
}
UIGenericScreen* UIController::GetScreen(EPopup type) {
    return UNBUILT;
}
void UIController::HideScreen(EPopup pop) {
    UNBUILT;
}
void UIController::HideActiveScreen(bool ignoreParent) {
    UNBUILT;
}
bool UIController::HideAndActiveLastScreen() {
    return UNBUILT;
}
void UIController::HideAllScreens() {
    UNBUILT;
}
void UIController::ShowAllScreens() {
    UNBUILT;
}
void UIController::CancelCurrentInternalShowScreen() {
    UNBUILT;
}
void UIController::DestroyGenericScreen(UIGenericScreen& screen, bool removeFromTimetable) {
    UNBUILT;
}
void UIController::RemoveAllScreensAtStart() {
    UNBUILT;
}
void UIController::CheckScreenDiscardTimes() {
    UNBUILT;
}
bool UIController::IsScreenActive(EPopup type) const {
    return UNBUILT;
}
bool UIController::IsScreenLoadedAndActive(EPopup type) const {
    return UNBUILT;
}
bool UIController::isMobileActive() const {
    return UNBUILT;
}
bool UIController::IsThereScreenVisible() const {
    return UNBUILT;
}
bool UIController::IsThereSomePopupOrScreenVisible() const {
    return UNBUILT;
}
bool UIController::IsCicleMenuVisible() const {
    return UNBUILT;
}
bool UIController::IsMiniGameVisible() const {
    return UNBUILT;
}
bool UIController::canResumeTime() const {
    return UNBUILT;
}
void UIController::ShowPause() {
    UNBUILT;
}
bool UIController::IsPauseActive() const {
    return UNBUILT;
}
void UIController::HidePause() {
    UNBUILT;
}
void UIController::ShowCanvasHUD() {
    UNBUILT;
}
void UIController::HideCanvasHUD() {
    UNBUILT;
}
void UIController::ShowSupCanvasHUD() {
    UNBUILT;
}
void UIController::HideSupCanvasHUD() {
    UNBUILT;
}
void UIController::ShowCanvasScreens() {
    UNBUILT;
}
void UIController::HideCanvasScreens() {
    UNBUILT;
}
void UIController::ShowCanvasPopups() {
    UNBUILT;
}
void UIController::HideCanvasPopups() {
    UNBUILT;
}
void UIController::ShowCanvasTutorial() {
    UNBUILT;
}
void UIController::HideCanvasTutorial() {
    UNBUILT;
}
void UIController::setUISizes() {
    UNBUILT;
}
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
    UNBUILT;
}
void UIController::ShowMissionBrief(Story* s) {
    UNBUILT;
}
void UIController::ShowGenericPopupHomo(std::string title, std::string text, Sprite sprite, Result callback,
                                        float waitTime, bool estoyEnMinijuego) {
    UNBUILT;
}
void UIController::ShowGenericPopupBi(std::string title, std::string text, Sprite sprite, Result callback,
                                      float waitTime) {
    UNBUILT;
}
void UIController::ShowGenericPopupBiOkCancel(std::string title, std::string text, std::string ok,
                                              std::string nook, Sprite sprite, Result callback,
                                              float waitTime) {
    UNBUILT;
}
void UIController::ShowGenericPopupHomoVidstar(std::string title, std::string text,
                                               VidstarController* vidstar, Result callback, float waitTime,
                                               bool estoyEnMinijuego) {
    UNBUILT;
}
void UIController::ShowGenericPopupSuperHomoVidstar(std::string title, std::string textUp,
                                                    std::string textDown, Sprite marketSprite,
                                                    VidstarController* vidstar, Result callback,
                                                    float waitTime, bool estoyEnMinijuego) {
    UNBUILT;
}
void UIController::ShowGenericPopupSuperBiVidstar(std::string title, std::string textUp, std::string textDown,
                                                  std::string textButton, Sprite marketSprite,
                                                  VidstarController* vidstar, Result callback,
                                                  float waitTime) {
    UNBUILT;
}
void UIController::ShowGenericPopupRival(std::string title, std::string text, VidstarController* vidstar,
                                         Result callback) {
    UNBUILT;
}
void UIController::ShowPopupMark(int mark, Result callback) {
    UNBUILT;
}
void UIController::ShowPopupCPM() {
    UNBUILT;
}
void UIController::ShowVideoComments(DAO::Video* v) {
    UNBUILT;
}
void UIController::ShowMiniHistoria(std::string title, std::string question, std::string textOK,
                                    std::string textNO, Sprite sprite, Result callback) {
    UNBUILT;
}
void UIController::ShowGenericPopupHomoForced(std::string title, std::string text, Sprite sprite,
                                              Result callback, float waitTime, bool estoyEnMinijuego) {
    UNBUILT;
}
void UIController::ClosePopupForced() {
    UNBUILT;
}
void UIController::ShowPopupLevelup(int lvl, std::string_view obj, std::vector<DataLevelUpItem> unlocks) {
    UNBUILT;
}
void UIController::ShowMiniHistoriaResult(DAO::Mini_historia* historia, std::string text, bool positive) {
    UNBUILT;
}
void UIController::ShowConfirmPopup(std::string message, std::string ok, std::string cancel,
                                    Result callback) {
    UNBUILT;
}
void UIController::ShowAlertPopup(std::string message, Result callback) {
    UNBUILT;
}
void UIController::ShowDiskFullAdvise() {
    UNBUILT;
}
void UIController::ShowGameOver_Money() {
    UNBUILT;
}
void UIController::ShowGameOver_Exam() {
    UNBUILT;
}
void UIController::HideAllPopups(Callback callback) {
    UNBUILT;
}
bool UIController::IsTherePopupVisible() const {
    return UNBUILT;
}
bool UIController::IsTherePopupOrQueue() const {
    return UNBUILT;
}
bool UIController::IsPopupQueued(UIGenericPopup::EType type) const {
    return UNBUILT;
}
bool UIController::pedoMostrarPopUps() const {
    return UNBUILT;
}
void UIController::resetEnMinijuego() {
    UNBUILT;
}
void UIController::ShowLevelNotification() {
    UNBUILT;
}
void UIController::HideLevelNotification() {
    UNBUILT;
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
void UIController::Initialize() {
    UNBUILT;
}
void UIController::Reset() {
    UNBUILT;
}
void UIController::Awake() {
    UNBUILT;
}
void UIController::OnDestroy() {
    UNBUILT;
}
void UIController::Update() {
    UNBUILT;
}
platform::Routine UIController::InternalShowScreen(EPopup pop, Callback callback) {
    return UNBUILT;
}
void UIController::CheckQueuePopups() {
    UNBUILT;
}
void UIController::ServePopup() {
    UNBUILT;
}
void UIController::ShowGameOver(std::string_view title, std::string_view text) {
    UNBUILT;
}
