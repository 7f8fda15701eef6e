// A drink that lifts one's spirits for a while.
#pragma once
#include "platform/core/Enum.h"

struct BoostData {
    ENUM_IN_CLASS(TYPE, int, Coffee, RedBalls, CokeAin)

    TYPE type = TYPE::Coffee;
    float price = 0, boost_reward = 0;
    int level = 0, house = 0, motivation = 0;
};
