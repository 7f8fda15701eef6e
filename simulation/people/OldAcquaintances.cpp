#include "simulation/people/OldAcquaintances.h"

#include "data/tables/Friend_data.h"
#include "data/tables/Player_dataQueries.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"
#include "simulation/people/FriendData.h"

static std::string KeyOf(std::int64_t vidstar) {
    return platform::Join("known_since_before_", vidstar);
}

void OldAcquaintances::Note() {
    constexpr int places = 2;  // how many texts known_from_1, known_from_2 … there are
    int place = 0;
    for (const DAO::Friend_data* one : FriendData::FindFriends())
        DAO::SaveNumber(KeyOf(one->Vidstar), place++ % places + 1);
}

std::string OldAcquaintances::TellFromWhere(std::int64_t vidstar) {
    const std::int64_t place = DAO::SavedNumber(KeyOf(vidstar));
    return place ? LocaleManager::getLiteral(platform::Join("known_from_", place)) : std::string();
}
