// On a hat that shows some hair: those materials take the colour of the hair.
#pragma once
#include <string>

#include "platform/scene/Component.h"

class HatMaterials : public platform::Component {
public:
    std::string materialToChange;  // a part of their names
};
