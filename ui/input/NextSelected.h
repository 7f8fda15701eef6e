// Where the gamepad goes after this button was pressed: the name of an item.
#pragma once
#include <string>

#include "platform/scene/Component.h"

class NextSelected : public platform::Component {
public:
    std::string nextSelectedItem;
};
