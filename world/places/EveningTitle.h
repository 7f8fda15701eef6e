// The name of tonight's event, as on the ticket: on the wall of a disco, over the entrance of the cinema, and
// before the film.
//     <SpriteRenderer size="6.4 0.6"/>  <EveningTitle paper="FBEED4" letters="33294A"/>
#pragma once
#include "world/places/Sign.h"

class EveningTitle : public Sign {
protected:
    std::string GetWords() const override;
};
