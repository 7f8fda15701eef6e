#include "ui/video/cards/UIAlbum.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UIAlbum, UIGenericScreen)

platform::Routine UIAlbum::FillAlbum() {
    return UNBUILT;
}
void UIAlbum::OnButtonSectionShow(int section) {
    UNBUILT;
}
void UIAlbum::refresh_points() {
    UNBUILT;
}
void UIAlbum::updateStats() {
    UNBUILT;
}
void UIAlbum::updateVisibility() {
    UNBUILT;
}
void UIAlbum::LBClick() {
    UNBUILT;
}
void UIAlbum::RBClick() {
    UNBUILT;
}
void UIAlbum::OnHUDOption(HUDOptions option) {
    UNBUILT;
}
void UIAlbum::OnButtonClose() {
    UNBUILT;
}
void UIAlbum::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIAlbum::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIAlbum::FillData() {
    UNBUILT;
}
void UIAlbum::OnDisable() {
    UNBUILT;
}
