// An instrument to choose, for a video or for the stage.
#pragma once
#include <cstdint>
#include <string>

#include "platform/ui/widgets/ListRow.h"
#include "world/SceneRefs.h"

namespace DAO {
struct Instrument_data;
}

class UIBoxInstrumentSelect : public platform::ListRow {
public:
    // For whoever is to play it; `genre` is 0 while none is chosen.
    void Show(const DAO::Instrument_data& instrument, std::int64_t vidstar, std::int64_t genre);

    Node calidad;        // five bars: how it suits the genre
    Node textRandomObj;  // instead, until viewers have told
    Node iconFab, encargoSign;
};
