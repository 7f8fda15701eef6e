#include "ui/input/GamepadGUIController.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Control.h"
#include "platform/ui/Widget.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/ScrollView.h"

COMPONENT(GamepadGUIController)

platform::Ref<GamepadGUIController> GamepadGUIController::instance;

void GamepadGUIController::StartPanel(platform::SceneObject* panel) {
    UNBUILT;
}
void GamepadGUIController::EndPanel(platform::SceneObject* panel) {
    UNBUILT;
}
void GamepadGUIController::ResetPanel() {
    UNBUILT;
}
void GamepadGUIController::ResetCursor() {
    UNBUILT;
}
void GamepadGUIController::SetFirstItem(platform::Control* item) {
    UNBUILT;
}
bool GamepadGUIController::InItem(platform::SceneObject* panel) const {
    return UNBUILT;
}
bool GamepadGUIController::IsPanelActive(platform::SceneObject* panel) const {
    return UNBUILT;
}
bool GamepadGUIController::IsGUIActive() const {
    return UNBUILT;
}
platform::Control* GamepadGUIController::GetSelectedItem() const {
    return UNBUILT;
}
void GamepadGUIController::CleanScene() {
    UNBUILT;
}
bool GamepadGUIController::IsCursorInsideOf(const std::vector<platform::SceneObject*>& objects) const {
    return UNBUILT;
}
bool GamepadGUIController::IsCursorInsideOfChildren(const platform::SceneObject& parent) const {
    return UNBUILT;
}
void GamepadGUIController::moveScroll(platform::ScrollView& view, const platform::Widget& item) {
    UNBUILT;
}
bool GamepadGUIController::RectContains(const platform::Rect& outer, const platform::Rect& inner) {
    return UNBUILT;
}
std::shared_ptr<platform::Picture> GamepadGUIController::GetButtonSprite(ButtonsJoystick button) {
    return UNBUILT;
}
void GamepadGUIController::SetButonSprite(platform::Image* image, ButtonsJoystick button) {
    UNBUILT;
}
void GamepadGUIController::ClearCache() {
    UNBUILT;
}
void GamepadGUIController::OnSteamOverlayChanged(bool active) {
    UNBUILT;
}
void GamepadGUIController::Awake() {
    UNBUILT;
}
void GamepadGUIController::OnEnable() {
    UNBUILT;
}
void GamepadGUIController::OnDisable() {
    UNBUILT;
}
void GamepadGUIController::Update() {
    UNBUILT;
}
void GamepadGUIController::OnNavigate(float up, float down, float left, float right) {
    UNBUILT;
}
void GamepadGUIController::OnOK() {
    UNBUILT;
}
void GamepadGUIController::OnCancel() {
    UNBUILT;
}
void GamepadGUIController::MoveCursor(bool vertical, bool positive) {
    UNBUILT;
}
void GamepadGUIController::PlaceCursor() {
    UNBUILT;
}
