// What a concert, a restaurant night or a fashion show brings the player. If it is called off, this is what
// the player had paid for it.
//     CountAsDone({.money = 500, .subscribers = 100});
#pragma once
#include <cstdint>

struct EveningPay {
    float money = 0;  // below 0 if the rent is higher than the income
    std::int64_t subscribers = 0;
    bool liftsMood = false;  // of the fans
};
