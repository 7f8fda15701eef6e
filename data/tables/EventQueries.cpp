/*
 * Reads and changes the friends of an event, kept as one text of places. Invite checks through
 * ComesAlong, and so through FriendsAt, that nobody gets two places.
 */
#include "data/tables/EventQueries.h"

#include <algorithm>

#include "data/Slots.h"
#include "data/tables/Event.h"
#include "platform/core/Text.h"

namespace DAO {

static constexpr std::size_t mostFriends = 3;

std::vector<std::int64_t> FriendsAt(const Event& event) {
    std::vector<std::int64_t> friends = ReadSlots(event.Friends_ids);
    if (friends.size() > mostFriends) friends.resize(mostFriends);
    return friends;
}

bool ComesAlong(const Event& event, std::int64_t vidstar) {
    const std::vector<std::int64_t> friends = FriendsAt(event);
    return std::find(friends.begin(), friends.end(), vidstar) != friends.end();
}

bool Invite(Event& event, int place, std::int64_t vidstar) {
    const std::vector<std::string_view> places = platform::Split(event.Friends_ids, '_');
    if (event.Friends_ids.empty() || place < 0 || place >= int(places.size()) || ComesAlong(event, vidstar))
        return false;
    // The places are views into Friends_ids, so the new text is built apart and assigned last.
    // Place 1 of "10_x_x" given to 25 makes "10_25_x"; whoever held that place is replaced.
    std::string changed;
    for (int i = 0; i < int(places.size()); ++i) {
        if (i) changed += '_';
        changed += i == place ? platform::ToText(vidstar) : std::string(places[i]);
    }
    event.Friends_ids = std::move(changed);
    event.Save();
    return true;
}

}  // namespace DAO
