#include "minigames/restaurant/UIMiniGameController.h"

#include "platform/animation/Animator.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIMiniGameController, m_time, m_points, m_combo, m_rivalPoints, m_Rivalcombo, Canvas, PlayerPicture,
          EnemyPicture, ClientsUIAnchors, m_animatorForScreen, TutorialCanvas)

void UIMiniGameController::Awake() {
    UNBUILT;
}
void UIMiniGameController::Init() {
    UNBUILT;
}
void UIMiniGameController::ActivateGameUI(bool) {
    UNBUILT;
}
void UIMiniGameController::SetCountDownTime() {
    UNBUILT;
}
void UIMiniGameController::ActivateRival() {
    UNBUILT;
}
void UIMiniGameController::UpdateUI(float, float, int, int, int) {
    UNBUILT;
}
