// An old phone that one can play on, and that people take into their hand.
#pragma once
#include "world/objects/consoles/TGenericConsole.h"

class TMobile : public TGenericConsole {
public:
    void Start() override;
    void SetToPlayer(Character character);  // into the left hand
    void LeaveMobile();                     // back to where it lay

private:
    Node parent_;
    platform::vec3 position_{0};
    platform::quat turn_{1, 0, 0, 0};
};
