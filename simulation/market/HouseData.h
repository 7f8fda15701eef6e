// What each of the six houses costs and holds. The first has number 0.
#pragma once
#include <array>

struct HouseData {
    using ByHouse = std::array<int, 6>;

    static constexpr ByHouse alquiler{0, 80, 320, 950, 2500, 6000};  // rent a month
    static constexpr ByHouse moneyReq{1, 160, 0, 0, 0, 100000};      // to move in
    static constexpr ByHouse internet{1, 4, 8, 16, 32, 64};
    static constexpr ByHouse puestos{1, 1, 2, 3, 4, 5};  // places to work
    static constexpr ByHouse guests{2, 3, 5, 8, 10, 15};
    static constexpr ByHouse consolesSpace{2, 4, 6, 10, 20, 35};
    static constexpr ByHouse gamesSpace{15, 30, 50, 75, 120, 200};
    static constexpr ByHouse songsSpace = gamesSpace, recetasSpace = gamesSpace, conjuntosSpace = gamesSpace;
    static constexpr ByHouse smallInstrumentSpace{3, 4, 5, 7, 9, 9};
    static constexpr ByHouse mediumInstrumentSpace{1, 2, 2, 3, 3, 3};
    static constexpr ByHouse largeInstrumentSpace{0, 0, 1, 1, 2, 2};
    static constexpr int slotsDespensa = 20;  // of the pantry
};
