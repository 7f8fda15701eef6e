#include "tools/data/GenerateInsertsAdequation.h"

#include <array>
#include <string_view>

#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"

using namespace platform;

COMPONENT(GenerateInsertsAdequation)

// How well each instrument suits each genre: 5 is best, - means not at all. There is one text for each
// instrument, by its id from 1 on. Its characters stand for rock, pop, metal, punk, hip-hop, classic, jazz,
// blues, dance, electronic and reggae.
static constexpr std::array<std::string_view, 30> data{
    "244541--411", "244541--411", "244541--411", "----2223--5", "32-23434-24", "53553------",
    "53553------", "53553------", "2533153244-", "2533153244-", "2533153244-", "----42--55-",
    "----42--55-", "----5---55-", "----5---55-", "32553-324-3", "32553-324-3", "23-13---45-",
    "21---324--2", "12---245--1", "12---245--1", "-2----5-2-2", "-2----5-2-2", "213--5--1--",
    "213--5--1--", "213--5--1--", "------12-35", "------12-35", "5355-123--2", "5355-123--2"};

void GenerateInsertsAdequation::Start() {
    constexpr int firstGenre = 14;
    std::string rows;
    int number = 1;
    for (std::size_t instrument = 0; instrument < data.size(); ++instrument)
        for (std::size_t genre = 0; genre < data[instrument].size(); ++genre)
            if (const char suits = data[instrument][genre]; suits != '-')
                rows += Join(number++, " ", instrument + 1, " ", firstGenre + int(genre), " ", suits, "\n");
    LogInfo(rows);
}
