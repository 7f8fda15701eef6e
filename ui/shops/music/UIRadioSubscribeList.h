// The stations on the air that the player doesn't follow yet.
#pragma once
#include <string>

#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class UIRadioSubscribeList : public platform::Component {
public:
    void initialize();

    Node radioListContent;
    std::string radioPrefab;  // the template of a row
};
