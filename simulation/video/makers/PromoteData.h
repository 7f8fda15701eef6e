// The campaigns that promote a video.
#pragma once
#include "platform/core/Enum.h"

struct PromoteData {
    ENUM_IN_CLASS(TYPE, int, VideoCamp1, VideoCamp2, VideoCamp3)
    TYPE type;
    float price, promote_reward;
    int level, house;
    bool motivation;
};
