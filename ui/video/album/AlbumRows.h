// The album lists its groups in rows of equal height, so that only those that are seen exist.
#pragma once
#include <string>
#include <vector>

template <class Thing>
struct AlbumRow {
    std::string title, icon;  // of the group that begins with it
    std::vector<Thing> things;
};

// A group without things gets no row.
template <class Thing>
void AddAlbumGroup(std::vector<AlbumRow<Thing>>& rows, const std::string& title, const std::string& icon,
                   const std::vector<Thing>& things, std::size_t inARow) {
    for (std::size_t i = 0; i < things.size(); ++i) {
        if (i == 0)
            rows.push_back({title, icon, {}});
        else if (i % inARow == 0)
            rows.emplace_back();
        rows.back().things.push_back(things[i]);
    }
}
