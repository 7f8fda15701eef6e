// What others wait for: an evening, an exam, a removal, or whoever is to be talked to.
#pragma once

class OrderQueue;
class PlayerStateManager;
enum class EOrderActions : int;

bool LeadsToEvening(EOrderActions order);  // to dress, to leave, or to get the party at home ready
bool IsCalledToEvening(const PlayerStateManager& star);  // has such an order
bool KeepsOthersWaiting(const OrderQueue& order);
bool IsExpectedSomewhere(float withinDays);  // whether the star must leave for an event or an exam by then
