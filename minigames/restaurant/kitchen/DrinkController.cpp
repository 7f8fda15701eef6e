#include "minigames/restaurant/kitchen/DrinkController.h"

#include "platform/core/Unbuilt.h"

DrinkController::DrinkController(std::unique_ptr<DrinkModel> model, DrinkView& view, Node place,
                                 std::function<void()>)
    : BaseController(std::move(model), view, place) {
    UNBUILT;
}
void DrinkController::Update(float) {
    UNBUILT;
}
void DrinkController::Reset() {
    UNBUILT;
}
void DrinkController::OnOverDrink() {
    UNBUILT;
}
