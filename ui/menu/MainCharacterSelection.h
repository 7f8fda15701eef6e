// Who sits in the menu's room: somebody of the channel that one played last.
#pragma once
#include <string>
#include <vector>

#include "platform/scene/Component.h"

class MainCharacterSelection : public platform::Component {
public:
    struct CharacterData {
        int type = 0;  // ChannelType
        std::string name;
    };
    std::vector<CharacterData> characters;
    int force_one_time_channel = 0;  // who it is without a save
    void Start() override;
};
