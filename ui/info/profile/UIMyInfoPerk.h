// Somebody's personality: its good and its bad side.
#pragma once
#include "platform/scene/Component.h"

class UIMyInfoPerk : public platform::Component {
public:
    bool isDynamic = true;  // shows what SetPerk says; else `perk`
    int perk = 0;           // VidstarDAO::Perks
    void SetPerk(int perk);
};
