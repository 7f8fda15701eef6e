// What ChannelDAO keeps at hand between two scenes.
#pragma once
#include <optional>
#include <vector>

#include "data/Link.h"

namespace DAO {
struct Channel;
struct Moral_system_data;
struct Video_adecuantion_hint;
}  // namespace DAO

struct ChannelState {
    static ChannelState& Get();

    std::vector<DAO::Channel*> mine;                // one of each type, the current one first
    std::optional<std::vector<DAO::Channel*>> all;  // of this save
    std::optional<std::vector<DAO::Video_adecuantion_hint*>> hints;
    // How fast wishes grow.
    DAO::Link<const DAO::Moral_system_data> moralContent, moralPublication, moralExpose;
};

void LoadMoodLosses();  // by the size of the current channel
