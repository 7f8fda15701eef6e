// How the key of a text ends that each kind of channel has its own of.
#pragma once
#include <string>

#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"

inline std::string ChannelSuffix() {
    switch (Engine::GetChannelType()) {
        case ChannelType::Music:
            return "_music";
        case ChannelType::Cocina:
            return "_cocina";
        case ChannelType::Moda:
            return "_moda";
        default:
            return "_gaming";
    }
}
