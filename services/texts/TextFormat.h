// How a localised text is written.
#pragma once
#include <string>

#include "platform/core/Enum.h"

ENUM(TextFormat, int, Normal, UpperCase, LowerCase, Capitalize, UpperCaseFirst)
std::string Formatted(std::string text, TextFormat format);
