// Who sits in the menu's room: somebody with the kind of channel that one played last.
//     <MainCharacterSelection characters="Gaming gamer, Music musician" force_one_time_channel="Gaming"/>
// Each is a template in MainMenuChars/.
#pragma once
#include <string>
#include <vector>

#include "platform/scene/Component.h"
#include "simulation/channel/ChannelType.h"

namespace platform {
struct FieldText;
}  // namespace platform

class MainCharacterSelection : public platform::Component {
public:
    struct CharacterData {
        ChannelType type = ChannelType::Gaming;
        std::string name;
        friend void ReadField(CharacterData& field, const platform::FieldText& from);
    };
    std::vector<CharacterData> characters;
    ChannelType force_one_time_channel = ChannelType::Gaming;  // who it is without a save
    void Awake() override;
};
