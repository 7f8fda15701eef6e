#include "minigames/restaurant/kitchen/CookingToolController.h"

#include "platform/core/Unbuilt.h"

CookingToolController::CookingToolController(std::unique_ptr<CookingToolModel> model, CookingToolView& view,
                                             Node place, std::function<void(CookingToolController&)>)
    : BaseController(std::move(model), view, place) {
    UNBUILT;
}
void CookingToolController::Update(float) {
    UNBUILT;
}
bool CookingToolController::CanCook(int) const {
    return UNBUILT;
}
void CookingToolController::PlaceMainForCooking(std::shared_ptr<MainDishController>) {
    UNBUILT;
}
int CookingToolController::RetrieveMainCooking() const {
    return UNBUILT;
}
int CookingToolController::RetrieveMain() {
    return UNBUILT;
}
void CookingToolController::ResetMain() {
    UNBUILT;
}
void CookingToolController::OnOver() {
    UNBUILT;
}
