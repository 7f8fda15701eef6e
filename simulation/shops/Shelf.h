// What the games, songs, recipes and outfits on the player's shelf have in common. Some are only lent: they
// go back when the commission they came for is done.
//     using Games = Shelf<DAO::Gaming_game_owned, &DAO::Gaming_game_owned::Id_game,
//     &DAO::Gaming_game_owned::Purchasestate>;
#pragma once
#include <algorithm>
#include <array>
#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Log.h"
#include "simulation/shops/PuchaseState.h"

enum class ChannelType : int;

namespace ShelfRules {

bool IsUsedByActiveStory(std::int64_t item);
bool IsInWork(ChannelType channel, std::int64_t item);  // a video about it is being made
int SpaceIn(const std::array<int, 6>& byHouse);         // of the current house
// A sentence; empty if there is room for one more. `one` and `several` are the keys for how many are too
// many.
std::string HowToMakeRoom(int freeSpace, std::string_view one, std::string_view several);
void SendParcelBack(ChannelType channel, std::int64_t item);
void SayGoodbye(const std::string& name);  // to what was lent
void Refresh();                            // the furniture shows what is there

template <class Row>
bool IsLent(std::int64_t Row::* item, std::int64_t id) {
    return std::ranges::any_of(Row::Table().fill(),
                               [&](const Row* row) { return row->*item == id && row->Borrowed > 0; });
}

// Whether it was lent for a request that has ended. Its row stays while a video about it is being made.
template <class Row>
bool HasGoneBack(const Row& row, std::int64_t Row::* item) {
    return row.Borrowed > 0 && !IsUsedByActiveStory(row.*item);
}

}  // namespace ShelfRules

template <class Row, std::int64_t Row::* item, std::int64_t Row::* state>
struct Shelf {
    using Rows = std::vector<Row*>;
    static constexpr float offTheShelf = 2;  // in the column Borrowed; 1 is lent

    template <class Test>
    static Rows Those(Test&& test) {
        Rows found;
        for (Row* row : Row::Table().fill())
            if (test(*row)) found.push_back(row);
        return found;
    }
    static Rows All() {
        return Those([](const Row& row) { return row.*state != std::int64_t(PuchaseState::NotOwned); });
    }
    static Rows In(PuchaseState wanted) {
        return Those([wanted](const Row& row) { return row.*state == std::int64_t(wanted); });
    }
    // Those that can be used now, the newest first.
    static Rows OnShow() {
        Rows rows = In(PuchaseState::Purchased);
        std::erase_if(rows, [](const Row* row) { return ShelfRules::HasGoneBack(*row, item); });
        std::ranges::sort(rows, std::greater{}, [](Row* row) { return std::int64_t(row->Id); });
        return rows;
    }
    static Row* First(std::int64_t id) {
        for (Row* row : Row::Table().fill())
            if (row->*item == id) return row;
        return nullptr;
    }
    static PuchaseState StateOf(std::int64_t id) {
        const Row* row = First(id);
        return row ? PuchaseState(row->*state) : PuchaseState::NotOwned;
    }

    static Row& Add(std::int64_t id, PuchaseState newState, bool borrowed) {
        Row& row = *Row::Table().New();
        row.*item = id;
        row.*state = std::int64_t(newState);
        row.Borrowed = borrowed;
        return row;
    }
    static void SetState(std::int64_t id, PuchaseState newState) {
        for (Row* row : Row::Table().fill())
            if (row->*item == id) row->*state = std::int64_t(newState);
    }
    static void Remove(std::int64_t id) {
        for (Row* row : Row::Table().fill())
            if (row->*item == id) row->Delete();
        ShelfRules::Refresh();
    }
    static void GiveBack(ChannelType channel, std::int64_t id, const std::string& name) {
        Row* row = First(id);
        if (!row || row->Borrowed == 0 || ShelfRules::IsUsedByActiveStory(id)) return;
        // It leaves the shelf now, also if a video that is online still needs the row.
        if (row->*state == std::int64_t(PuchaseState::Purchased) && row->Borrowed != offTheShelf)
            ShelfRules::SayGoodbye(name);
        row->Borrowed = offTheShelf;
        if (!ShelfRules::IsInWork(channel, id)) {
            row->Delete();
            ShelfRules::SendParcelBack(channel, id);
        }
        ShelfRules::Refresh();
    }
    static int FreeSpace(const std::array<int, 6>& byHouse) {
        return ShelfRules::SpaceIn(byHouse) - int(All().size());
    }
};
