// What guests and teammates have in common: they find something to do in the house, make room afterwards and
// leave in time.
#pragma once
#include "characters/machine/StateData.h"
#include "characters/people/behaviours/AI_Base.h"

class TComputer;
class TConsole;

class AI_HouseGuest : public AI_Base {
public:
    virtual bool IsThereAFreeComputer() const;
    bool IsThereAFreeConsole() const;
    bool IsThereAFreeMusicSeat() const;
    bool IsThereAfreeCocinaSeat() const;

    float timeInHouse = 0, timeAction = 0;  // game days
    bool onceSalutation = false;            // has greeted the player

protected:
    void Arrive(float stay, bool leavesInTime);
    bool IsLeaving();          // each frame; nothing else is to be done then
    bool IsAtLeisure() const;  // stands about
    bool IsBusy() const;       // with something that one can leave off

    void PlayConsole();
    void UseComputer();
    void MakeMusic();
    void Cook(CocinaStateData plan);  // it says where
    void CookAtTheStove();
    void Stroll();
    bool Eat();  // something that they brought; false if the fridge isn't free
    bool CanGreet() const;
    bool MeetsTheStarsEye();  // before a greeting; each frame, until it is true
    void Greet(std::string_view title, std::string text) const;

    bool sparesWornComputers = true;

private:
    float untilGreeting_ = 2;  // seconds, if they don't get to look at each other
    bool WouldUse(TConsole& console) const;
    bool WouldUse(TComputer& computer) const;
};
