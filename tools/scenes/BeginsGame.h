// Begins a prepared game as soon as its scene is there, and wakes what stands below it once the house is
// ready: for tools that need a house.
//     <Object><BeginsGame game="Gaming house=1"/><Object name="Tool" active="false"> ... </Object></Object>
#pragma once
#include <string>

#include "platform/scene/Component.h"

class BeginsGame : public platform::Component {
public:
    std::string game;  // as after "game" in a script
    void Start() override;
};
