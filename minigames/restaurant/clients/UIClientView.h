// A guest's order and patience.
#pragma once
#include <memory>
#include <vector>

#include "minigames/restaurant/views/BaseUIView.h"
#include "world/SceneRefs.h"

class OrderData;
namespace platform {
class Picture;
}

class UIClientView : public BaseUIView {
public:
    using Pictures = std::vector<std::shared_ptr<platform::Picture>>;

    void SetRoderData(const OrderData& order);
    void SetBackGround(int indexForUi);

    Pictures m_backgrounds;
    std::shared_ptr<platform::Picture> m_drink;
    Node Patience, Toppings, Main, Cooked, Tool, m_backGround;
    Pictures m_toopingIcons, m_dishIcons;
};
