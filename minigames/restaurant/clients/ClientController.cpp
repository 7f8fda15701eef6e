#include "minigames/restaurant/clients/ClientController.h"

#include "platform/core/Unbuilt.h"

ClientController::ClientController(std::unique_ptr<ClientModel> model, ClientView& view, Node place,
                                   std::function<void(ClientController&)>)
    : BaseController(std::move(model), view, place) {
    UNBUILT;
}
platform::vec3 ClientController::GetWorldPosition() const {
    return UNBUILT;
}
void ClientController::Update(float) {
    UNBUILT;
}
void ClientController::Enqueue(Node, int) {
    UNBUILT;
}
void ClientController::SetOrderData(std::shared_ptr<OrderData>) {
    UNBUILT;
}
void ClientController::SetPatience(float) {
    UNBUILT;
}
void ClientController::Order() {
    UNBUILT;
}
void ClientController::NextMood() {
    UNBUILT;
}
void ClientController::ClientReaction(int) {
    UNBUILT;
}
void ClientController::RecieveOrder(const CookedOrderData&) {
    UNBUILT;
}
void ClientController::Dequeue() {
    UNBUILT;
}
void ClientController::GivePoints() {
    UNBUILT;
}
void ClientController::Disable() {
    UNBUILT;
}
