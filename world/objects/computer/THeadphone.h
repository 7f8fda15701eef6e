// Headphones, worn by whoever sits at the computer. The hands take them from their stand to the head, and
// back.
#pragma once
#include <functional>

#include "world/objects/computer/TComputerPart.h"

class THeadphone : public TComputerPart {
public:
    void BePutOnBy(Character character);  // who sits down
    bool TakeOff();                       // called each frame until it returns true: then they are off
    void Pass(bool areComingOff);         // the hands have reached the next place
    Character GetWearer() const { return wearer_; }

    void PutOnPlayer(Character character);  // the rest of the way at once
    void Remove();                          // back to their place

private:
    enum class Place { Stand, Hand, Head };
    void CallHandsBack();
    void TakeInHand();
    void LeaveStand();
    void Move(Place place, float seconds, const std::function<void()>& move);

    Character wearer_;
    Place place_ = Place::Stand;
    Node stand_;
    float comesOff_ = 0;  // seconds
};
