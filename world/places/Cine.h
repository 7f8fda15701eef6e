// The cinema: the player takes a seat, friends sit down around it, and the film begins.
#pragma once
#include <vector>

#include "world/places/PlaceEvent.h"

class TMovieSeat;
class VidstarController;

class Cine : public PlaceEvent {
public:
    std::optional<float> SecondsPerDay() const override;
    using Seat = platform::Ref<TMovieSeat>;

    platform::Routine cSetup() override;
    platform::Routine cEnd() override;
    platform::Routine cCheckBegin();
    void PopupupDelayed();
    virtual void BeginShow();
    void GoToEmptySeat(Character character);
    Seat GetAvailableAdjacentSeat(Seat startingSeat);

    std::vector<Node> lights;
    Node rendererScreen;
    std::vector<Seat> availableSeats, allSeats, visitedSeats;
    std::vector<Character> realFriends;
    Character playerAlone;  // who found no seat beside the player

private:
    bool once_ = false;
};
