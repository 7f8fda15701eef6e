// One song of a radio station.
#pragma once
#include <string>

#include "platform/scene/Component.h"
#include "ui/shops/UIGenericShopItemBox.h"

namespace DAO {
struct Music_song;
}  // namespace DAO
class UIRadiofyShop;

class UISongListHolder : public platform::Component {
public:
    DAO::Music_song* song = nullptr;
    void initialize(DAO::Music_song& song, std::string recordName, UIRadiofyShop& radiofy, int index,
                    bool owned);
    void ChangeState(UIGenericShopItemBox::itemState newState);
    void refreshState();
    void setPlaying(bool playing);
    void setPrice(float price);
    void UpdatePrice();
    void OnSelectItem();
    void onClickAddButton();
    void updateTextLegend();
};
