// Which template under assets/New_GUI/ each kind of screen is made from.
#pragma once
#include <string_view>

#include "ui/framework/EPopup.h"

std::string_view ScreenTemplateOf(EPopup kind);  // empty if it has none
