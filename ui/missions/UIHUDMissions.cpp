#include "ui/missions/UIHUDMissions.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "ui/missions/UIHUDMissionsBox.h"

COMPONENT(UIHUDMissions)

void UIHUDMissions::Init() {
    UNBUILT;
}
void UIHUDMissions::Show() {
    UNBUILT;
}
void UIHUDMissions::Hide() {
    UNBUILT;
}
void UIHUDMissions::EvaluateVisibility() {
    UNBUILT;
}
platform::Routine UIHUDMissions::HideNetworkBox(platform::Ref<UIHUDMissionsBox> box) {
    return UNBUILT;
}
void UIHUDMissions::RefreshNetwork() {
    UNBUILT;
}
void UIHUDMissions::OnRefreshStory() {
    UNBUILT;
}
void UIHUDMissions::OnStoryEnded(const EventStoryEnded& message) {
    UNBUILT;
}
void UIHUDMissions::OnRefreshMissions(const EventMissionRefresh& message) {
    UNBUILT;
}
void UIHUDMissions::OnCompleteMissions(const EventMissionComplete& message) {
    UNBUILT;
}
void UIHUDMissions::OnRefreshNarrativa(const EventNarrativaObjectivesRefresh& message) {
    UNBUILT;
}
void UIHUDMissions::OnEnable() {
    UNBUILT;
}
void UIHUDMissions::OnDisable() {
    UNBUILT;
}
