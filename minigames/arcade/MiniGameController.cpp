#include "minigames/arcade/MiniGameController.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(MiniGameController, container, camerasUsed)

platform::Ref<MiniGameAbstract> MiniGameController::GetMiniGame(MiniGameType) {
    return UNBUILT;
}
platform::Ref<MiniGameAbstract> MiniGameController::GetRandomMiniGame() {
    return UNBUILT;
}
void MiniGameController::ShowMiniGame(platform::Ref<MiniGameAbstract>) {
    UNBUILT;
}
void MiniGameController::CloseCurrentMinigame() {
    UNBUILT;
}
void MiniGameController::Start() {
    UNBUILT;
}
void MiniGameController::OnDisable() {
    UNBUILT;
}
void MiniGameController::OnLevelLoaded() {
    UNBUILT;
}
