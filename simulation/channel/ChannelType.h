// What a channel is about. Many tables hold its values; there, -1 means every kind of channel.
#pragma once
#include "platform/core/Enum.h"

ENUM(ChannelType, int, Undefined = -1, Gaming = 0, Moda = 1, Life = 2, Cocina = 3, Music = 4)
