// The entries of the HUD's menu that have a key of their own.
#pragma once
#include "platform/core/Enum.h"
#include "platform/core/EnumTable.h"

ENUM(HUDOptions, int, Profile, Talents, Cards, Channel, Money, Missions, Bussiness)

constexpr int phoneEntry = int(platform::EnumCount<HUDOptions>());  // comes after them
