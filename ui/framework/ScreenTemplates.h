// Which template under assets/New_GUI/ each kind of screen is made from.
#pragma once
#include <string_view>

#include "services/interface/EPopup.h"

std::string_view ScreenTemplateOf(EPopup kind);  // empty if it has none
