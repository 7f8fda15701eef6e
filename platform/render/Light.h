// A light of the scene. The first Sun casts the shadows; lamps reach as far as `range`.
//     <Object name="Sun" degrees="41 111 0"><Light kind="Sun" colour="FFF4DC" power="1"/></Object>
//     <Object name="Bulb" position="3.2 1.45 0.35"><Light colour="FFC278" power="0.5" range="3"/></Object>
#pragma once
#include "platform/core/Enum.h"
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {

ENUM(LightKind, int,
     Sun,   // from far away, along its object's forward axis
     Lamp,  // to all sides
     Spot)  // a cone along its object's forward axis

class Light : public Component {
public:
    LightKind kind = LightKind::Lamp;
    Colour colour{1, .76f, .47f};
    float power = 1;
    float range = 4;   // metres; nothing beyond
    float angle = 50;  // degrees from side to side of a Spot
    float wrap = .3f;  // how far it reaches around things: 0 hard, 1 soft
    bool castsShadow = true;

    void OnEnable() override;
    void OnDisable() override;
};

}  // namespace platform
