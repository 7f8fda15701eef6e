// What one does at a piece of furniture. A click on it sends the player there.
//     <Object name="Desk"><Pastime place="seat" chair="OfficeChair" does="type"/></Object>
#pragma once
#include <string>

#include "platform/core/Enum.h"
#include "platform/scene/Component.h"

class Pastime : public platform::Component {
public:
    ENUM_IN_CLASS(Pose, int, Sit, Lie)

    Pose pose = Pose::Sit;
    std::string place;  // the name of a node, here or around: where the body is, and where it looks
    std::string stand;  // the same for standing before it; not needed for seats with room ahead
    std::string chair;  // on wheels, that one rolls to the place
    std::string does;   // see Stay

    void OnPointerClick(platform::PointerEvent& event) override;
};
