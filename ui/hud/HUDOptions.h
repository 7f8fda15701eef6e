// The entries of the HUD's menu that have a key of their own.
#pragma once
#include "platform/core/Enum.h"

ENUM(HUDOptions, int, Profile, Talents, Cards, Channel, Money, Missions, Bussiness)
