// Tickets for the events on the agenda, the friends who come along, and staying at home instead. In the first
// house the story prepares the player's first concert, restaurant night or fashion show, and allows no other
// event meanwhile.
#pragma once
#include <array>
#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

namespace DAO {
struct Concert_data;
struct Event;
struct Friend_data;
}  // namespace DAO

namespace EventBooking {

float calculateEventCost(const DAO::Event& event);
bool IsAwaited(const DAO::Event& event);               // does somebody count on the player there?
float WhatWasPaid(const DAO::Event& event);            // for the ticket, the hall and the film of it
std::int64_t RentAfterwards(const DAO::Event& event);  // of a fashion show's hall, if it isn't paid yet
bool IsTooDear(const DAO::Event& event);
bool LacksTool(const DAO::Event& event);             // without which the story's first show can't be
void ExplainMissingTool(const DAO::Event& event);    // Future You does
std::string WhatIsMissing(const DAO::Event& event);  // a sentence; empty if the story lacks nothing for it
bool WaitsForFirstShow(const DAO::Event& event);
bool CanBook(const DAO::Event& event);
bool SellsTicket(const DAO::Event& event);  // true if the evening needs nothing but a paid ticket
bool Book(DAO::Event& event);               // true if it is paid by it
void StayAtHomeFrom(const DAO::Event& event);
float PaidBackFor(const DAO::Event& event);  // if the player stays at home

// ---- Friends: their ids, 0 for a free place. Somebody who hates the player by now leaves theirs.
using Friends = std::array<std::int64_t, 3>;
Friends FriendsOf(const DAO::Event& event);
bool TakesFriends(const DAO::Event& event);
std::vector<DAO::Friend_data*> CandidatesFor(const DAO::Event& event);  // close enough, and not coming yet
bool Invite(DAO::Event& event, int slot, std::int64_t vidstar);         // false if they come already
std::vector<std::int64_t> CompanyAt(const DAO::Event& event);           // friends, and the band or the cooks
bool StillComes(std::int64_t vidstar);                                  // unless they hate the player by now

// ---- Shows.
DAO::Concert_data* OwnConcert(const DAO::Event& event);  // none unless the player gives it
bool IsOwnShow(const DAO::Event& event);  // a restaurant night or fashion show with nothing to book
bool PromoteConcert(DAO::Concert_data& concert);
bool NeedsPlanning(const DAO::Event& event);  // the player is in it, and agrees by preparing it
void OpenPlanning(const DAO::Event& event);   // the screen for that, if it is needed

}  // namespace EventBooking
