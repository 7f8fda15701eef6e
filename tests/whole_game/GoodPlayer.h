// Plays a whole game as a sensible person would, from "New game" to the last step of the story. It reads the
// game's state to decide, but acts through pointer and keys alone.
#pragma once
#include <map>
#include <string>
#include <vector>

#include "platform/core/Files.h"
#include "platform/play/AutomaticPlayer.h"
#include "tests/whole_game/Chronicle.h"
#include "tests/whole_game/Habit.h"

enum class ChannelType : int;
enum class Paso : int;

class GoodPlayer : public platform::AutomaticPlayer {
public:
    // While it acts on the watched habit, it takes a picture every second.
    GoodPlayer(ChannelType type, platform::Path shots, double mostHours, std::string watchedHabit);

    void Update() override;
    void GameEnds() override {}
    bool IsDone() const override { return !routines_.IsRunning(living_); }
    bool HasFailed() const override { return hasFailed_; }
    bool WantsPicture() const override { return wantsPicture_; }
    float SecondsPerFrame() const override { return 1 / 29.97f; }

protected:
    virtual platform::Routine Act();                   // does one thing
    virtual void Lose() { Fail("The game is lost"); }  // the game is over for good
    virtual void GoBack() { Fail("The game was over, and began again from an earlier day"); }
    virtual void NoteProgress();
    void Fail(std::string why);
    platform::Routine Shoot(std::string name);  // takes a picture
    std::size_t StepsDone() const { return stepsDone_.size(); }
    void ForgetProgress();  // begins to count anew, because the story may have gone back

private:
    bool IsContent() const;  // the story has ended, and a musician is married
    platform::Routine Live();
    platform::Routine EnterGame();
    platform::Routine Save();
    platform::Routine NoteWait();
    platform::Routine WatchHabit();
    void ReportHouse();
    void NoteHud();

    ChannelType type_;
    platform::Path shots_;
    double mostSeconds_;
    Habits habits_;
    Chronicle chronicle_;
    platform::Routines routines_;
    platform::Routines::Id living_ = 0;
    bool wantsPicture_ = false, hasFailed_ = false, isGameOver_ = false, hasSeenWedding_ = false;

    int house_ = -1, savedHouse_ = -1;
    float mostHud_ = 0;  // the largest part of the picture that the HUD has covered in this house
    double houseBegan_ = 0, lastProgress_ = 0, dayChanged_ = 0, lastActed_ = 0, notedWait_ = 0;
    float day_ = 0;
    std::vector<Paso> stepsDone_;
    std::string newStep_;  // the name of the next picture; empty if none is wanted
    std::string watchedHabit_;
    std::string_view lastAct_, act_;  // `act_` is going on now
    int sameActs_ = 0;
    std::map<std::string_view, int> acts_;  // how often each habit was acted on, in this house
};
