#include "minigames/restaurant/kitchen/MainDishController.h"

#include "platform/core/Unbuilt.h"

MainDishController::MainDishController(std::unique_ptr<MainDishModel> model, MainDishView& view, Node place,
                                       std::function<void(MainDishController&)>)
    : BaseController(std::move(model), view, place) {
    UNBUILT;
}
void MainDishController::OnOver() {
    UNBUILT;
}
Node MainDishController::SpawnMain(Node) {
    return UNBUILT;
}
Node MainDishController::SpawnMainCooked(Node) {
    return UNBUILT;
}
Node MainDishController::SpawnMainBurned(Node) {
    return UNBUILT;
}
