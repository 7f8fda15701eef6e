// Plays the game by a script.
#pragma once
#include <string>

#include "platform/core/Files.h"
#include "platform/core/Routine.h"
#include "platform/play/AutomaticPlayer.h"
#include "platform/play/Script.h"

namespace platform {

// Holds a Script and the routines that act it out, and answers whoever runs the game frame by
// frame. `playing_` names the routine in `routines_` whose end makes IsDone true. `failed_` is
// kept apart from that, so being done doesn't mean having passed: ask HasFailed as well.
class ScriptedPlayer : public AutomaticPlayer {
public:
    using GameMaker = std::string (*)(const std::vector<std::string>& words);  // gives the scene to open
    using GameReloader = Routine (*)();                                        // is done when one can play on
    // Both callbacks are plain function pointers, so a lambda given here can't capture anything.
    ScriptedPlayer(Script script, Path shots, GameMaker prepareGame, GameReloader reloadGame);

    void Update() override;
    void GameEnds() override;  // which is a failure if there are lines left
    bool IsDone() const override { return !routines_.IsRunning(playing_); }
    bool HasFailed() const override { return failed_; }
    bool WantsPicture() const override;
    // Scales the step of the base class: with a `slowness_` of 2, a step of .02 becomes .04.
    float SecondsPerFrame() const override { return slowness_ * AutomaticPlayer::SecondsPerFrame(); }

private:
    Routine Play();
    Routine Run(Script::Command command);
    Routine MoveTo(std::string name);
    Routine Click(std::string name);
    Routine Drop(std::string name);
    Routine Steer(std::string name);
    Routine Keep(std::vector<std::string> words);
    Routine Meet(std::string name, std::string other, float seconds);
    Routine Expect(std::string name, std::string text);
    Routine ExpectFocus(std::string name);
    Routine Open(std::string scene);
    Routine Shoot(std::string file, bool withInterface = true);
    void Fail(std::string_view reason);

    Script script_;
    Path shots_;
    GameMaker prepareGame_;
    GameReloader reloadGame_;
    Routines routines_;
    Routines::Id playing_ = 0;
    std::size_t at_ = 0;  // among the commands
    double commandBegan_ = 0;
    float slowness_ = 1;
    bool failed_ = false, wantsPicture_ = false;
};

}  // namespace platform
