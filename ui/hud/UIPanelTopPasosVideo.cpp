#include "ui/hud/UIPanelTopPasosVideo.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(UIPanelTopPasosVideo, panel, Background, GreenScore, OrangeScore, BrownScore, MagentaScore,
          BlueScore)

platform::Ref<UIPanelTopPasosVideo> UIPanelTopPasosVideo::instance;

void UIPanelTopPasosVideo::AnimBubbleBox(std::int64_t attribute, std::int64_t points) {
    UNBUILT;
}
void UIPanelTopPasosVideo::UpdateScoreBar(const EventVideoScoreUpdate& message) {
    UNBUILT;
}
void UIPanelTopPasosVideo::SetStep(int step) {
    UNBUILT;
}
void UIPanelTopPasosVideo::ShouldBeVisible(bool visible) {
    UNBUILT;
}
void UIPanelTopPasosVideo::Awake() {
    UNBUILT;
}
void UIPanelTopPasosVideo::OnEnable() {
    UNBUILT;
}
void UIPanelTopPasosVideo::OnDisable() {
    UNBUILT;
}
void UIPanelTopPasosVideo::Update() {
    UNBUILT;
}
