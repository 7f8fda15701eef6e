// What others wait for: an evening, an exam, a removal, or whoever is to be talked to.
#pragma once

class OrderQueue;

bool KeepsOthersWaiting(const OrderQueue& order);
