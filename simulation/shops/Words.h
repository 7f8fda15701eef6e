// Makes up names from the words of Gaming_name_generation.
#pragma once
#include <algorithm>
#include <functional>
#include <string>

#include "platform/core/OtherLuck.h"

namespace DAO {
struct Gaming_name_generation;
}
enum class ChannelType : int;

namespace Words {

using Test = std::function<bool(const DAO::Gaming_name_generation& word)>;
std::string Pick(ChannelType channel, int place, const Test& fits);  // empty if nothing fits
// One word for each place from 1 on, with one blank between two, each begun with a capital as in a title.
std::string Join(ChannelType channel, int places, const Test& fits);

// Draws until no row of the store bears the name, and it isn't the reserved one; after many tries it may be
// one that is taken. How often it has to draw doesn't change what else happens by chance.
template <class Store, class Draw>
std::string Unused(const Store& store, Draw&& draw, const std::string& reserved = {}) {
    constexpr int tries = 50;
    std::string name = draw();
    const auto rows = store.fill();
    const auto isTaken = [&] {
        return name == reserved || std::ranges::any_of(rows, [&](auto* row) { return row->Name == name; });
    };
    const platform::OtherLuck luck;
    for (int i = 1; i < tries && isTaken(); ++i) name = draw();
    return name;
}

}  // namespace Words
