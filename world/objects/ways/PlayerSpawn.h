// Where somebody appears in a scene, and how.
#pragma once
#include <cstdint>

#include "platform/core/Enum.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class PlayerSpawn : public platform::Component {
public:
    ENUM_IN_CLASS(AI, int, None, PhotoCall, Party)

    void Start() override;  // takes the markers away that help to place it
    void SetupPlayer(Character character);

    bool isMainPlayer = false;       // the player's own
    bool overrideDresscode = false;  // who comes here wears this, whatever the evening asks for
    std::int64_t dresscode_style = 0, dresscode_id_color = 0;
    AI aiPlayer = AI::None;
    bool onlyPose = false;             // at the red carpet: from the start
    bool dance = true, drink = false;  // at a party: nothing else
    bool sellsStuff = false, sellsConsole = false, sellsGames = false;
};
