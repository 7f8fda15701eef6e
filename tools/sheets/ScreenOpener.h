// Opens one screen as soon as its scene is there: for screens that no way through the game leads to.
//     <ScreenOpener screen="MiniGames"/>
#pragma once
#include "platform/scene/Component.h"
#include "services/interface/EPopup.h"

class ScreenOpener : public platform::Component {
public:
    EPopup screen = EPopup::Empty;
    void Start() override;
};
