/*
 * Shows one collection as rows of tiles. Fill fetches the groups and counts them, then
 * updateVisibility filters and sorts them into rows_, from which the list fills its tiles on
 * demand. The rows hold pointers into groups_, so rows_ has to be rebuilt whenever groups_
 * changes, as Fill does.
 */
#include "ui/video/album/UIAlbumPanel.h"

#include <algorithm>

#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/VirtualList.h"
#include "ui/video/album/UIAlbumItem.h"

using namespace platform;

COMPONENT(UIAlbumPanel, boxContainer, textCounter)

void UIAlbumPanel::Fill(AlbumItemType type) {
    groups_ = CollectionOf(type);
    CheckCollectionAchievement(type);
    // Counted over all groups, so the filter doesn't alter the figures.
    total_items = owned_items = 0;
    for (const AlbumGroup& group : groups_) {
        total_items += int(group.items.size());
        owned_items += int(std::ranges::count_if(group.items, &AlbumItem::isOwned));
    }
    textCounter->text = Join(owned_items, "<size=18>/", total_items, "</size>");
    updateVisibility(All);
}

void UIAlbumPanel::updateVisibility(Filter filter) {
    constexpr std::size_t inARow = 6;
    rows_.clear();
    for (const AlbumGroup& group : groups_) {
        std::vector<const AlbumItem*> shown;
        for (const AlbumItem& item : group.items)
            if (filter == All || (filter == Owned ? item.isOwned : item.isAvailable)) shown.push_back(&item);
        // Owned gives 2, since owned things are available too, available gives 1 and locked 0;
        // greater puts the highest first. Being stable, the sort keeps the collection's order
        // among equals.
        std::ranges::stable_sort(shown, std::greater(),
                                 [](const AlbumItem* item) { return item->isOwned + item->isAvailable; });
        AddAlbumGroup(rows_, group.title, group.icon, shown, inARow);
    }
    boxContainer->Show(int(rows_.size()), [this](int index, SceneObject& object) {
        const auto& row = rows_[std::size_t(index)];
        object.Need("Group").NeedComponent<Label>().text = row.title;
        // Rows that continue a group have an empty title and icon, and so hide the sign.
        Icon& sign = object.Need("Sign").NeedComponent<Icon>();
        sign.icon = row.icon;
        sign.GetObject().SetActive(!row.icon.empty());
        const std::vector<UIAlbumItem*> tiles = object.FindComponents<UIAlbumItem>();
        for (std::size_t i = 0; i < tiles.size(); ++i) {
            tiles[i]->GetObject().SetActive(i < row.things.size());
            if (i < row.things.size()) tiles[i]->FillData(*row.things[i]);
        }
    });
    boxContainer->ScrollTo(0);
}
