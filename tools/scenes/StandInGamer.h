// Plays arcade games for a script, with real presses: no script can know what flies by.
#pragma once
#include <set>
#include <vector>

#include "platform/core/Math.h"
#include "platform/input/Key.h"
#include "platform/scene/Component.h"

class MiniGameFlappy;
class MiniGameInvaders;
class MiniGameLunar;
class MiniGamePuzzle;

class StandInGamer : public platform::Component {
public:
    static void Hire();  // for every scene of this game

    void LateUpdate() override;

private:
    void Play(MiniGameInvaders& game);
    void Play(MiniGameLunar& game);
    void Play(MiniGameFlappy& game);
    void Play(MiniGamePuzzle& game);
    void Hold(platform::Key key, bool held);
    void Steer(float across);  // by the arrow keys

    std::set<platform::Key> held_;
    std::vector<std::vector<platform::ivec2>> cables_;  // still to be drawn, each from its end
    bool isDrawing_ = false;
    double lastMove_ = 0;
};
