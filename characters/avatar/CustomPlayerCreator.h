// Shows somebody in a scene that has no game: a preview, a sheet of people, somebody in the menu.
//     <Object><CustomPlayerCreator/><Use template="people/body"/></Object>
#pragma once
#include <memory>
#include <string>

#include "platform/scene/Component.h"

class AvatarData;
class PlayerCustomizer;

class CustomPlayerCreator : public platform::Component {
public:
    std::string data;  // see CustomizerDAO::ReadAvatar; "player": the Vidstar of this game; "0" or "1": any
                       // man or woman; empty: anybody
    std::string animation_start;  // a state of the body
    std::shared_ptr<AvatarData> avatar;

    void Start() override;
};
