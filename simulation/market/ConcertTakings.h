// What a concert earned. Its result page is opened with these figures, and shows them.
#pragma once
#include "services/interface/EPopup.h"

struct EveningPay;

struct ConcertTakings {
    static constexpr EPopup screen = EPopup::ConcertResult;

    int atDoor = 0, ahead = 0;  // tickets sold
    float tickets = 0, merchandising = 0, spent = 0;
    int subscribers = 0;

    EveningPay Pay() const;
};
