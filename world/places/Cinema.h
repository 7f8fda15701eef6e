// A cinema: the player takes a seat, friends sit down around it, and the film begins. Cine and CineMobile say
// where that is, and light the seats.
#pragma once
#include <vector>

#include "world/places/PlaceEvent.h"

class TMovieSeat;

class Cinema : public PlaceEvent {
public:
    using Seat = platform::Ref<TMovieSeat>;

    static bool WasLeft(const DAO::Event& evening);  // whoever left the game here has posed for the photos

    platform::Routine cSetup() override;
    platform::Routine cEnd() override;
    std::optional<float> SecondsPerDay() const override;
    platform::Routine cCheckBegin();
    void PopupupDelayed();
    void BeginShow();
    void GoToEmptySeat(Character character);
    Seat GetAvailableAdjacentSeat(Seat startingSeat);

    std::vector<Seat> availableSeats, allSeats, visitedSeats;
    std::vector<Character> realFriends;
    Character playerAlone;  // who found no seat beside the player

protected:
    virtual void SetHallLights(bool on) = 0;
    platform::Routine cFillHall(int fewest, int most);  // friends at the door, and so many guests seated
    platform::Routine cSeatGuest(DAO::Vidstar* who, std::string behaviour);
    void OpenDoors();

private:
    Seat FirstFreeSeat() const;
    bool IsFree(const Seat& seat) const;
    void Give(const Seat& seat, const Character& character);
    void OfferSeats(bool offered);
    platform::Routine cWaitForFriends();
    platform::Routine cKeepSeated();

    Seat playersSeat_;
};
