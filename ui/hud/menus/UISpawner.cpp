#include "ui/hud/menus/UISpawner.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Canvas.h"
#include "ui/hud/effects/UIExpParticlesFX.h"
#include "ui/hud/menus/UICircularMenu.h"
#include "ui/hud/people/UIBoxRelacioStatus.h"
#include "ui/video/comments/UIBoxComments.h"

COMPONENT(UISpawner, originalCircularPanel, uiExpParticles, uiBoxRelacioStatus, uiBoxComments)

platform::Ref<UIBoxComments> UISpawner::static_ui_BoxComments;
platform::Ref<platform::Canvas> UISpawner::static_Canvas;
platform::Ref<platform::SceneObject> UISpawner::meAsParent;

int UISpawner::CreateMenu(platform::vec3 position, const std::vector<MenuData>& items,
                          UICircularMenu::OnItemClicked callback, platform::Ref<TObject> owner,
                          std::shared_ptr<platform::Picture> icon, std::string_view label, bool isHudPos) {
    return UNBUILT;
}
int UISpawner::CreateMenu(platform::vec3 position, const std::vector<std::string>& titles,
                          UICircularMenu::OnItemClicked callback, platform::Ref<TObject> owner,
                          const std::vector<bool>& clickable) {
    return UNBUILT;
}
void UISpawner::RemoveMenu(int slot) {
    UNBUILT;
}
bool UISpawner::IsMenuOpen() {
    return UNBUILT;
}
bool UISpawner::IsMenuOpen(int slot) {
    return UNBUILT;
}
UICircularMenu* UISpawner::GetActiveMenu() {
    return UNBUILT;
}
void UISpawner::ShowRelationBox() {
    UNBUILT;
}
void UISpawner::HideRelationBox() {
    UNBUILT;
}
void UISpawner::ShowCommentsBox(DAO::Video& video, std::int64_t vidstarId) {
    UNBUILT;
}
void UISpawner::showTweetBox(std::string_view text, PlayerStateManager& character, float time) {
    UNBUILT;
}
void UISpawner::Reset() {
    UNBUILT;
}
void UISpawner::StartExpFX(platform::vec3 from, Done done, FXType type, Thing destination, bool down,
                           std::string_view text) {
    UNBUILT;
}
void UISpawner::StartGUIExpFX(Thing origin, Thing destination, FXType type, Done done) {
    UNBUILT;
}
void UISpawner::TextUpFX(Done done, FXType type, Thing destination, std::int64_t points,
                         bool ballgoToNumbers) {
    UNBUILT;
}
void UISpawner::ShowMissionComplete(std::string_view text, Done end, bool isSuccess, Done start,
                                    std::string_view title) {
    UNBUILT;
}
void UISpawner::ShowMissionFailed(std::string_view text, Done end, bool isSuccess, Done start,
                                  std::string_view title) {
    UNBUILT;
}
void UISpawner::ForceCelebrationAnimation(PlayerStateManager* character, std::string_view text,
                                          bool isSuccess, std::string_view title) {
    UNBUILT;
}
void UISpawner::MissionCompleteAnimation() {
    UNBUILT;
}
void UISpawner::Awake() {
    UNBUILT;
}
void UISpawner::Update() {
    UNBUILT;
}
