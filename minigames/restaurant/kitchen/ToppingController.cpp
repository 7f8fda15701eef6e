#include "minigames/restaurant/kitchen/ToppingController.h"

#include "platform/core/Unbuilt.h"

ToppingController::ToppingController(std::unique_ptr<ToppingModel> model, ToppingView& view, Node place,
                                     std::function<void(ToppingController&)>)
    : BaseController(std::move(model), view, place) {
    UNBUILT;
}
void ToppingController::Update(float) {
    UNBUILT;
}
void ToppingController::ToppingUsed() {
    UNBUILT;
}
void ToppingController::Replenish() {
    UNBUILT;
}
void ToppingController::OnOver() {
    UNBUILT;
}
