// A guest's patience, moods and order.
#pragma once
#include <deque>
#include <memory>

#include "minigames/restaurant/model/BaseModel.h"

class ClientMood;
class OrderData;

class ClientModel : public BaseModel {
public:
    using Moods = std::deque<std::shared_ptr<ClientMood>>;

    ClientModel(int id, std::string model3D, Moods moods, float idleTime)
        : BaseModel(id, std::move(model3D)), MoodsData(std::move(moods)), IddleTime(idleTime) {}

    float MaxPatience = 0, CurrentPatience = 0;  // seconds
    Moods MoodsData;                             // still to come
    std::shared_ptr<class OrderData> OrderData;
    float IddleTime;             // seconds until he comes in
    float WaitingAtBarTime = 1;  // and until he orders
};
