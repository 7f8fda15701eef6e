// Where the focus goes after this button was pressed: the name of another control.
#pragma once
#include <string>

#include "platform/scene/Component.h"

class NextSelected : public platform::Component {
public:
    std::string nextSelectedItem;
    void Start() override;
};
