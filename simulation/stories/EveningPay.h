// What an evening on stage brings the player.
//     eventController->End(EveningPay{.money = 500, .subscribers = 100});
#pragma once
#include <cstdint>

struct EveningPay {
    float money = 0;  // whole dollars
    std::int64_t subscribers = 0;
    bool liftsMood = false;  // of the fans
};
