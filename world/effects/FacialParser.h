// For developers: lists which faces a set of animations makes.
#pragma once
#include <string>
#include <vector>

#include "platform/scene/Component.h"

class FacialParser : public platform::Component {
public:
    void Awake() override;

    std::vector<std::string> AnimList;  // controllers: marks stand in their states
    std::string outputAnimationNames, outputFacialNames;
};
