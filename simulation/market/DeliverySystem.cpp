#include "simulation/market/DeliverySystem.h"

#include "platform/core/Unbuilt.h"

void DeliverySystem::SetDeliveries() {
    UNBUILT;
}
void DeliverySystem::Update() {
    UNBUILT;
}
void DeliverySystem::ShowExpress(const Item& item) {
    UNBUILT;
}
void DeliverySystem::FinishDelivery() {
    UNBUILT;
}
void DeliverySystem::ResetNotOpened() {
    UNBUILT;
}
bool DeliverySystem::IsDeliveringAnyItem(std::initializer_list<Item::TYPE> types) const {
    return UNBUILT;
}
void DeliverySystem::sendNotification() {
    UNBUILT;
}
