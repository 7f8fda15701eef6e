// Sends a character to where a step of its video is done. Each gives what the order gives: whether it goes
// on.
#pragma once
#include <functional>
#include <memory>
#include <string>

#include "characters/machine/PlayerStateManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/TObject.h"

namespace VideoOrder {

std::shared_ptr<VideoMaker> VideoOf(const PlayerStateManager& character);
// Which would be lost with the video in work; none if nothing was filmed yet.
std::shared_ptr<VideoMaker> FilmOf(std::int64_t vidstar);
// Only the star, and a teammate who makes a video, keep others away.
bool IsFreeFor(PlayerStateManager& character, TObject& place);
// The same, but teammates also leave the place to the star who is on the way there. Whoever only passes the
// time there gets up once it is certain: AskToGetUp.
bool CanTake(PlayerStateManager& character, TObject& place);
void AskToGetUp(const PlayerStateManager& character, TObject& place);

bool Send(PlayerStateManager& character, EPlayerStates state, EPlayerActions action,
          VidstarAction step = VidstarAction::Recording);
Refusal WhyAway(const PlayerStateManager& teammate);  // for somebody who isn't in the house
// With the partner of the video. It is dropped if they have gone.
bool SendBoth(PlayerStateManager& character, const VideoMaker& video, EPlayerStates state,
              EPlayerActions action);
bool Pause(PlayerStateManager& character);  // false
bool Wait(PlayerStateManager& character);   // and the Vidstar does nothing meanwhile; false
// Before a pause: if the place is taken or worn out, the order goes on by itself once that is over.
void WaitForPlace(PlayerStateManager& character, TObject& place);
bool WaitsForPlace(const OrderQueue& order);
bool GoesOnByItself(const OrderQueue& order);  // now, or once its place is free
// What keeps it from its place now, as the player reads it; empty if nothing does.
std::string WhyItWaits(PlayerStateManager& character, const OrderQueue& order);
std::string_view WhatItWaitsFor(PlayerStateManager& character,
                                const OrderQueue& order);  // a text's key, or none
void TakeUpWhatWaits(PlayerStateManager& character);       // where the place is free now
void ForgetPlace(const OrderQueue& order);                 // it goes on, so a later pause is the player's
bool Cancel(PlayerStateManager& character);                // false

// ---- A new video.
Refusal WhyNotBegin(PlayerStateManager& character);                   // the list of orders is full
void CancelFirst(PlayerStateManager& character, EOrderActions kind);  // of its queue
void DropVideo(PlayerStateManager& character);  // the one in work, and the orders for it
// Goes on unless three strikes keep what `maker` films off the channel, and the player would rather settle
// one.
void AskDespiteStrikes(std::int64_t maker, std::function<void()> goOn);
// The same, unless the list of orders is full, or film would be lost, and the player wants to keep it.
void AskToReplace(PlayerStateManager& character, std::function<void()> goOn);
// Not if its partner has gone. A teammate drops everything for it; the player's character finishes its queue
// first.
// `place`: the thing at which it begins, if that isn't the shelf.
void Begin(PlayerStateManager& character, const std::shared_ptr<VideoMaker>& video,
           platform::Ref<TObject> place = {});

// ---- For the states at those places.
// Who else is first at the thing, or at another console on its table.
PlayerStateManager* FirstWaiter(PlayerStateManager& character, TObject& place);
void Interrupt(PlayerStateManager& character);  // the player's video is paused; all else is given up
void GiveWay(PlayerStateManager& character, bool mayWait);  // and stands idle
void GiveUpVideo(PlayerStateManager& character);            // with its order: it can't be made
void PutOff(std::int64_t maker);  // whose video has just been closed; the player's order for it waits
void LetTeamGoOn();               // teammates who only stand and think take up their videos again
void CloseCards();
void CloseArcadeGame(PlayerStateManager& leaving);       // filmed enough; if it stays open, the video goes on
void ResumeComments(const PlayerStateManager& leaving);  // that the player wanted to answer meanwhile

}  // namespace VideoOrder
