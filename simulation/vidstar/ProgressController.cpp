#include "simulation/vidstar/ProgressController.h"

#include "platform/core/Unbuilt.h"

bool ProgressController::CheckProgressElement(ProgressElement element) {
    return UNBUILT;
}
int ProgressController::GetHouseMaxLevel() const {
    return UNBUILT;
}
int ProgressController::GetHouseMaxLevelById(int house) const {
    return UNBUILT;
}
void ProgressController::CheckBDProgress() {
    UNBUILT;
}
void ProgressController::ShowProgress(int newLevel) {
    UNBUILT;
}
void ProgressController::ShowRivalPopup(std::string_view titleKey, std::string_view descriptionKey) {
    UNBUILT;
}
