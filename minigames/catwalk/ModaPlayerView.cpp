#include "minigames/catwalk/ModaPlayerView.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(ModaPlayerView, m_animatorController, m_animatorController_f)

void ModaPlayerView::Update() {
    UNBUILT;
}
void ModaPlayerView::LateUpdate() {
    UNBUILT;
}
void ModaPlayerView::Init3D() {
    UNBUILT;
}
void ModaPlayerView::setAvatar() {
    UNBUILT;
}
void ModaPlayerView::setCloth(ClothType, const DAO::Cloth_item*) {
    UNBUILT;
}
void ModaPlayerView::GoTo(platform::vec3, EModaMinigameModelState, OnModelFinishedAction) {
    UNBUILT;
}
void ModaPlayerView::Warp(platform::vec3) {
    UNBUILT;
}
void ModaPlayerView::FinishPose(int, OnModelFinishedAction) {
    UNBUILT;
}
void ModaPlayerView::setSpeed(float) {
    UNBUILT;
}
void ModaPlayerView::SetWalking() {
    UNBUILT;
}
void ModaPlayerView::SetStartPosing() {
    UNBUILT;
}
void ModaPlayerView::SetIdle() {
    UNBUILT;
}
void ModaPlayerView::SetPoseGood() {
    UNBUILT;
}
void ModaPlayerView::SetPoseBad() {
    UNBUILT;
}
void ModaPlayerView::SetPoseRegular() {
    UNBUILT;
}
