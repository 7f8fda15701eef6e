// Types a text letter by letter, with a sound, and goes.
#pragma once
#include <string>

#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

class Typer : public platform::Component {
public:
    platform::Routine TypeIn();
    void Hide();

    // ---- Set by its template.
    std::string msg = "Replace", putt;  // keys of the text and of the sound
    float startDelay = 2, typeDelay = .01f;

    void Start() override;
};
