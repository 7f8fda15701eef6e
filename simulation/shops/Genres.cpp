#include "simulation/shops/Genres.h"

#include <map>

#include "data/DAOExcel.h"
#include "data/Derived.h"
#include "data/tables/Gaming_genre.h"
#include "simulation/channel/ChannelType.h"

using DAO::DAOExcel;
using Genres = std::vector<const DAO::Gaming_genre*>;

const Genres& GenresOf(ChannelType channel) {
    static DAO::Derived<std::map<std::int64_t, Genres>> byChannel;
    static const Genres none;
    const auto& all = byChannel.Get(*DAOExcel::Gaming_genre, [] {
        std::map<std::int64_t, Genres> made;
        for (const DAO::Gaming_genre* genre : DAOExcel::Gaming_genre->fill())
            made[genre->Channel_type].push_back(genre);
        return made;
    });
    const auto found = all.find(std::int64_t(channel));
    return found == all.end() ? none : found->second;
}
