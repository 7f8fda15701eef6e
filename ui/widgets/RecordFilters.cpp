/*
 * Narrows lists of games and people down to the entries ticked in a popup. The genre, platform and
 * relation filters differ only in the number they read from a record, and Filtered does the rest.
 * The results hold the same pointers as the input, so the records themselves are neither copied
 * nor changed.
 */
#include "ui/widgets/RecordFilters.h"

#include <set>

#include "data/DAOExcel.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Gaming_game.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/VidstarController.h"

namespace {

// Works on its own copy of the list, so the caller's stays whole, and keeps the order. Several
// ticks widen the result: with 2 and 5 ticked, a record with key 5 stays and one with key 3 goes.
template <class T, class Key>
std::vector<T*> Filtered(std::vector<T*> records, Ticked selected, Key key) {
    std::set<std::int64_t> wanted;
    for (const UIPopupItem& item : selected)
        if (item.isOn) wanted.insert(item.index);
    // Without a tick everything stays, instead of nothing.
    if (!wanted.empty()) std::erase_if(records, [&](T* record) { return !wanted.contains(key(*record)); });
    return records;
}

// What somebody is to the player; 0 for whom there is no record of. The player is nobody to themselves.
std::int64_t RelationOf(const VidstarController& vidstar) {
    const platform::Ref<Engine> engine = Engine::Get();
    // The -1 keeps the player apart from people without a record, who get 0.
    if (engine && engine->vidstar && engine->vidstar->GetID() == vidstar.GetID()) return -1;
    const auto friendship = DAO::DAOExcel::Friend_data->getByVidstar(vidstar.GetID());
    return friendship ? friendship->Relation : 0;
}

}  // namespace

// The index of each popup item has to be a genre's number, as it is compared with Id_genre.
std::vector<DAO::Gaming_game*> GameGenereFilter::FilterData(const std::vector<DAO::Gaming_game*>& input,
                                                            Ticked selected) {
    return Filtered(input, selected, [](const DAO::Gaming_game& game) { return game.Id_genre; });
}
// Here the index has to be a platform's number.
std::vector<DAO::Gaming_game*> GamePlatformFilter::FilterData(const std::vector<DAO::Gaming_game*>& input,
                                                              Ticked selected) {
    return Filtered(input, selected, [](const DAO::Gaming_game& game) { return game.Id_platform; });
}
// These records carry the relation themselves, so nothing has to be looked up.
std::vector<DAO::Friend_data*> FriendRelationFilter::FilterData(const std::vector<DAO::Friend_data*>& input,
                                                                Ticked selected) {
    return Filtered(input, selected, [](const DAO::Friend_data& one) { return one.Relation; });
}
// A controller has no such field, so RelationOf searches for each one. Ticking 0 keeps people
// without a record, but not the player.
std::vector<VidstarController*> FriendRelationFilter::FilterData(const std::vector<VidstarController*>& input,
                                                                 Ticked selected) {
    return Filtered(input, selected, RelationOf);
}
// Channels have no filter of their own: everybody stays.
std::vector<VidstarController*> VidstarChannelFilter::FilterData(const std::vector<VidstarController*>& input,
                                                                 Ticked) {
    return input;
}
