// A thing to spend a quiet moment at: the sink, a pocket game. It fills no need and costs nothing but time.
//     <TPastime order="OA_Wash" trigger="wash" seconds="4" sound="water" trStart="SinkSpot"/>
#pragma once
#include <string>

#include "characters/machine/EOrderActions.h"
#include "world/objects/TActionObject.h"

class TPastime : public TActionObject {
public:
    void Start() override;
    void ClickedObject(platform::vec3 point) override;
    void OnActionClicked(int action) override;

    EOrderActions order = EOrderActions::OA_Play;  // its name is the key of the option's text and picture
    std::string trigger;                           // leads the body to a state tagged "pastime"
    std::string sound;                             // heard as it begins
    float seconds = 5;                             // at the usual speed
    Node held;                                     // goes into the hands meanwhile
};
