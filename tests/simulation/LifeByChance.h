// Days or years in the real house, with a player who clicks by chance. Whatever goes wrong fails the test.
#pragma once
#include <map>

#include "tests/simulation/LivingHouse.h"
#include "tests/simulation/PlayerByChance.h"

class LifeByChance {
public:
    static int Wanted(const char* variable, int usual);  // from the environment

    explicit LifeByChance(ChannelType type);
    void OneDay();
    void Rest();      // closes what is open and gives up all orders and outings
    void QuietDay();  // only the clock and its ticks
    std::string Orders() const;

    std::string Save() { return house_.Save(); }
    void GoOnFrom(const std::string& saved);

    // Megabytes. The game keeps its history, each day's figures and every game or song that came out: that
    // is left out.
    static double MemoryBesideHistory();

private:
    void Frame();
    void CloseAll();
    void WatchOrder();
    void WatchShift();
    std::string Where() const;

    LivingHouse house_;
    PlayerByChance player_;
    std::shared_ptr<OrderQueue> order_, shift_;  // the current order, and the shift that was worked last
    float orderBegan_ = 0;
    std::map<EOrderActions, int> orders_;
};
