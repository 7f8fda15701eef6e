// What the things of a house ask before they offer something, and what several of them do.
#pragma once
#include <string>
#include <string_view>

#include "characters/machine/EOrderActions.h"
#include "platform/core/Ref.h"
#include "services/interface/Errands.h"
#include "services/interface/Refusal.h"
#include "simulation/scene/Game.h"
#include "world/objects/TObject.h"

class OrderQueue;
enum class PuchaseState : int;

namespace HouseRules {

PlayerStateManager& GetPlayer();  // the player's own character

void EndTutorialOutline(const TObject* object);

// ---- The day.
bool HasPlans();               // the player is about to go out
Refusal WhyNotNow();           // what can be done on any other day
Refusal WhyNotBeforeOuting();  // what whoever has plans doesn't begin any more
Refusal WhyNotMeetGuests();    // on the way out: they have left when one comes back
bool IsPlayerFilming();        // or cutting, by hand
bool HasVideoToCut();          // by hand, at home
bool IsOrdered(EOrderActions order);
bool CanFinishVideo();  // the star's video still needs work, and there is no order for it
Refusal WhyNotLearn();  // one of the team takes a course, or the player
// Who reads, or is on the way to the bookshelf, apart from `besides`.
const PlayerStateManager* FindReader(const PlayerStateManager* besides = nullptr);

// ---- Going shopping, at a certain computer or the nearest.
using Store = StoreType;
void OpenWebShop(Store store, platform::Ref<TObject> computer = {}, std::int64_t wanted = 0);
// The one that gets the parts. While somebody works at it, the star shops at another one.
platform::Ref<TObject> ComputerToImprove(const OrderQueue& shopping);

// Why something that was bought can't be used yet: it is on its way, or in the parcel in the room.
Refusal WhyNotUnpacked(PuchaseState state, std::string name);

// The next video is the player's alone.
void ForgetDuoVideos();

std::string WithPrice(std::string_view key, float price);  // "Repair ($10)"

}  // namespace HouseRules
