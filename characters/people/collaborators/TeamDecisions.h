// What the player decides about a teammate's contract. Each asks back where it costs something, and calls
// `done` only if it came about.
#pragma once
#include <functional>
#include <string_view>

class PlayerStateManager;
class VidstarController;

namespace TeamDecisions {

using Done = std::function<void()>;

// The key of a text; empty: nothing speaks against it.
std::string_view WhyNotHire(const VidstarController& candidate);
bool CanEverHire(const VidstarController& candidate);  // if not today, then some day
PlayerStateManager* CandidateAtHome();                 // a guest who could be hired now, or none
void Hire(VidstarController& candidate, float days);   // with a handshake, if they are here
void OfferRenewal(VidstarController& teammate, float days, Done done = {});
void OfferHoliday(VidstarController& teammate, Done done = {});
// Nobody is fired whom that would cost too much.
void OfferFiring(VidstarController& teammate, std::function<void(bool isFired)> decided = {});

}  // namespace TeamDecisions
