#include "simulation/channel/ChannelState.h"

#include "platform/core/Unbuilt.h"

ChannelState& ChannelState::Get() {
    UNBUILT;
    static ChannelState none;
    return none;
}
