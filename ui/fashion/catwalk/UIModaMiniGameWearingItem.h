// Four garments, one of them right.
#pragma once
#include "platform/scene/Component.h"

namespace DAO {
struct Cloth_item;
}  // namespace DAO

class UIModaMiniGameWearingItem : public platform::Component {
public:
    int PosicionBuena = 0;
    void Init(DAO::Cloth_item& cloth_base);
    void clothClicked(int num);  // 0 to 3; -1: none in time
    void setSpriteResult(int num);
    platform::Routine DelayNextSelectedCloth();
    void SelectedClothBox();
    void DefaultScreen();
};
