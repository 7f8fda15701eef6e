// All cards there are for this kind of channel, and what a video with the player's own costs. Further tabs
// show the other things that one collects.
#pragma once
#include <vector>

#include "ui/framework/UIWindowScreen.h"
#include "ui/video/album/AlbumCollections.h"
#include "ui/video/album/AlbumRows.h"

namespace platform {
class Counter;
class Label;
class Tabs;
class VirtualList;
}  // namespace platform
namespace DAO {
struct Action_card;
}
class UIAlbumPanel;
class UICardBox;

class UIAlbum : public UIWindowScreen {
public:
    void OnButtonSectionShow(AlbumItemType section);

    // ---- Set by its template.
    platform::Ref<platform::Tabs> sections, filters;  // the first as AlbumItemType
    platform::Ref<platform::VirtualList> cardContainer;
    platform::Ref<UIAlbumPanel> things;
    platform::Ref<platform::SceneObject> deckFigures, availableFilter;
    platform::Ref<platform::Label> cards_count, bombillas_average;
    platform::Ref<platform::Counter> personality_points;

    void Awake() override;
    void FillData() override;
    void OnButtonClose() override;

private:
    void FillAlbum();
    void updateVisibility();
    void updateStats();
    void FillRow(int index, platform::SceneObject& row);
    void Buy(UICardBox& box);
    bool IsNewToBuy(const DAO::Action_card& card) const;  // until the next level brings others
    void LeadToCardsToBuy();

    struct NumberedCard {
        const DAO::Action_card* card;
        int number;  // in its section
    };
    std::vector<AlbumRow<NumberedCard>> rows_;
    AlbumItemType current_section = AlbumItemType::Card;
    int levelBeforeNew_ = 0;
};
