// One tab of the album: every thing of one kind, owned or not.
#pragma once
#include <vector>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"
#include "ui/video/cards/UIAlbumItem.h"

class UIAlbumSection;

class UIAlbumPanel : public platform::Component {
public:
    void Fill();
    void toggleChanged();
    void updateVisibility();
    UIAlbumSection* CreateNewSection();
    UIAlbumItem* CreateNewItem(UIAlbumSection& section);

    int currentfilter = 0;  // 0 all, 1 owned, 2 to be had
    int total_items = 0, owned_items = 0;
    std::vector<platform::Ref<UIAlbumItem>> cardsList;

    // ---- Set by its template.
    UIAlbumItem::ItemType type = UIAlbumItem::ItemType::Card;
};
