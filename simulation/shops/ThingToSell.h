// What the screen for selling opens with.
#pragma once
#include <cstdint>
#include <memory>

#include "platform/core/Enum.h"
#include "services/interface/EPopup.h"

namespace platform {
class Picture;
}

ENUM(SellType, int, None, Platform, VideoGame, Instrument, Song, Receta, ModaSet)

struct ThingToSell {
    static constexpr EPopup screen = EPopup::SellItem;
    SellType wantToSellType = SellType::None;
    std::int64_t sellId = -1;
    std::shared_ptr<platform::Picture> gameImage;
};
