// A gauge from cold to hot, with its title.
#pragma once
#include <string_view>

#include "platform/scene/Component.h"

class Termometer : public platform::Component {
public:
    void ShowValueInstant(std::string_view text, int finalValue);  // hidden without a text
};
