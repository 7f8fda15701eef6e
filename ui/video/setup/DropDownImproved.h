// A drop-down whose options carry small numbers: what each costs and what it is worth.
#pragma once
#include <string>
#include <vector>

#include "platform/scene/Component.h"

class DropDownItemImproved;

class DropDownImproved : public platform::Component {
public:
    struct Extra {  // of one option; what isn't shown is left out
        bool bg = false;
        bool energy_visible = false, fx_visible = false, audio_visible = false, script_visible = false,
             acting_visible = false;
        int numenergy = 0, numfx = 0, numaudio = 0, numscript = 0, numacting = 0;
    };
    void ClearAndAddOptions(std::vector<std::string> options, std::vector<Extra> extras);
    DropDownItemImproved* GetItemAt(int index) const;  // of the open list

    std::vector<Extra> dataExtra;

    void OnDisable() override;
};
