// A board with words on it, in the player's language.
//     <SpriteRenderer size="2.8 0.36"/>  <Sign key_label="cinema_on_wheels" paper="2B2748" letters="FFE2A0"/>
#pragma once
#include <string>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

class Sign : public platform::Component {
public:
    void Start() override;

    std::string key_label;
    platform::Colour paper, letters;

protected:
    virtual std::string GetWords() const;  // nothing is written if there are none
};
