// An instrument to choose, for a video or for the stage.
#pragma once
#include <cstdint>

#include "ui/collections/options/UIAnswerRow.h"

namespace DAO {
struct Instrument_data;
}

class UIBoxInstrumentSelect : public UIAnswerRow {
public:
    // For whoever is to play it; `genre` is 0 while none is chosen.
    void Show(const DAO::Instrument_data& instrument, std::int64_t vidstar, std::int64_t genre);

    Node iconFab;  // of the family that they play best
};
