// The name of tonight's event, as on the ticket: on the wall of a disco, over the entrance of the cinema, and
// before the film.
//     <SpriteRenderer size="6.4 0.6"/>  <EveningTitle paper="FBEED4" letters="33294A"/>
#pragma once
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

class EveningTitle : public platform::Component {
public:
    void Start() override;

    platform::Colour paper, letters;
};
