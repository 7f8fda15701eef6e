// Each kind of order: how it begins, and what becomes of it if something comes in between.
#pragma once

enum class EOrderActions : int;
enum class EPlayerActions : int;
enum class EPlayerStates : int;

struct OrderKind {
    enum WhenCalled {    // when an evening or an exam calls the star
        SlowsClock = 1,  // takes seconds: done in its turn, while the clock before an evening nearly stands
        Stays,           // done in its turn
        Waits,           // takes hours of the game, so it waits and goes on afterwards
        Ends             // cancelled
    };
    enum WhenLeft {  // when the game or the house is left, and the player comes back
        GoesOn = 1,
        UnlessBegun,  // goes on if the star hadn't begun it yet
        Gone          // ordered again by the player, or by the event or invitation that it belongs to
    };
    enum WhenStopped {  // when the player clicks on its box
        Cancelled = 1,
        GivenUp,  // cancelled, and the song, recipe or outfit is lost: see UnfinishedWork.cpp
        Paused,   // also by something urgent, which cancels all other orders
        Fixed     // the player can't stop it
    };
    enum Trait {
        None,
        ShowsRelation = 1,  // the box with the other person's feelings
        RestsFirst = 2,     // ends what the Vidstar was doing, except at a party
        RestsAlways = 4,
        Once = 8,           // can't stand in the list twice
        Resumes = 16,       // if it waits on "Later", a new order means that one
        ToEvening = 32,     // to dress, to leave, or to get the party at home ready
        BeforeLessons = 64  // a lesson waits until it is done
    };

    EOrderActions order;
    EPlayerStates state;  // PS_None: chosen by code of its own, as for each step of a video
    EPlayerActions action;
    WhenCalled whenCalled;
    WhenLeft whenLeft;
    WhenStopped whenStopped;
    int traits = None;

    bool Has(Trait trait) const { return traits & trait; }
    static const OrderKind& Of(EOrderActions order);
};
