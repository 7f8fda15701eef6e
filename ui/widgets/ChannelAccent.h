// Each kind of channel has its colour.
#pragma once
#include "platform/ui/Style.h"
#include "simulation/channel/ChannelType.h"

inline platform::Accent AccentOf(ChannelType channel) {
    using platform::Accent;
    // Gaming is what remains after the other three, so a further ChannelType would also get the
    // gaming colour until it has a case here.
    return channel == ChannelType::Music    ? Accent::Music
           : channel == ChannelType::Cocina ? Accent::Cooking
           : channel == ChannelType::Moda   ? Accent::Fashion
                                            : Accent::Gaming;
}
