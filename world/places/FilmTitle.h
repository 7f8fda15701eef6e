// What the cinema shows tonight, in the words of the ticket: over its entrance, and before the film.
//     <SpriteRenderer size="6.4 0.6"/>  <FilmTitle paper="FBEED4" letters="33294A"/>
#pragma once
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

class FilmTitle : public platform::Component {
public:
    void Start() override;

    platform::Colour paper, letters;

private:
    platform::Routine cWrite();
};
