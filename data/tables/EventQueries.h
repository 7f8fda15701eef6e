// Who comes along to an event. Friends_ids holds up to three places joined by "_": "10_x_x".
#pragma once
#include <cstdint>
#include <string>
#include <vector>

namespace DAO {

struct Event;

std::vector<std::int64_t> FriendsAt(const Event& event);  // Vidstar ids, in the order of their places
bool ComesAlong(const Event& event, std::int64_t vidstar);

// Gives the friend a place, counted from 0, and saves the event. False if the friend has one already
// or the event lacks that place.
bool Invite(Event& event, int place, std::int64_t vidstar);

}  // namespace DAO
