// How the onlookers of a place look and move at one kind of evening. It stands in that evening's template,
// and Extras follow it.
//     <EveningCrowd tops="F0BB4A, FBEED4" onHead="town/party_hat, town/party_hat_dots"/>
#pragma once
#include <string>
#include <vector>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

class EveningCrowd : public platform::Component {
public:
    std::vector<platform::Colour> tops;  // any, if there are none
    std::vector<std::string> onHead;     // models, in turn; "-" is a bare head
    float pace = 1;                      // of their movements
};
