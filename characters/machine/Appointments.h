// What others wait for: an evening, an exam, a removal, or whoever is to be talked to.
#pragma once

class OrderQueue;

bool KeepsOthersWaiting(const OrderQueue& order);
bool IsExpectedSomewhere(float withinDays);  // whether the star must leave for an event or an exam by then
