// Plays for some hours without care: forgets what was begun, refuses, fires, sells, spends all, leaves and
// comes back. Then a sensible person takes over, who must still reach the end of the story.
#pragma once
#include <set>
#include <string>

#include "platform/core/Random.h"
#include "tests/whole_game/GoodPlayer.h"
#include "tests/whole_game/Silence.h"

class CarelessPlayer : public GoodPlayer {
public:
    CarelessPlayer(ChannelType type, platform::Path shots, double carelessHours, double mostHours,
                   std::uint64_t seed);
    void Update() override;

protected:
    platform::Routine Act() override;
    void Lose() override;
    void GoBack() override;
    void NoteProgress() override;

private:
    platform::Routine Blunder();
    platform::Routine PressAnything();  // any control, or a key
    platform::Routine TouchAnything();  // any thing in the house
    platform::Routine LeaveAndComeBack();
    platform::Routine SpendAll();
    platform::Routine FireSomebody();
    platform::Routine DoNothing();
    platform::Routine NameIfDumb(std::string control);  // logs the control if the press has changed nothing
    bool Happens(float chance) { return chance_.Value() < chance; }

    Silence silence_;
    std::set<std::string> dumb_;
    platform::Random chance_;
    double carelessSeconds_;
    bool isCareless_ = true;
};
