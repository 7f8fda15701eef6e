// An evening of one color: the onlookers, the floor and everything else that has LiveTints take the color
// that tonight's dress code asks for, in four shades. It stands in the evening's template, beside its
// EveningCrowd.
#pragma once
#include "platform/scene/Component.h"

class EveningColour : public platform::Component {
public:
    void Awake() override;
    void Start() override;
};
