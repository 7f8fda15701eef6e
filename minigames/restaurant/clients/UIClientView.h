// A guest's order and patience, over his head.
#pragma once
#include <vector>

#include "minigames/restaurant/views/BaseUIView.h"
#include "platform/ui/Style.h"

class OrderData;
namespace platform {
class Image;
class Panel;
class ProgressBar;
}  // namespace platform

class UIClientView : public BaseUIView {
public:
    void SetRoderData(const OrderData& order);
    void SetBackGround(int indexForUi);

    platform::Ref<platform::ProgressBar> Patience;
    platform::Ref<platform::Image> Toppings, Main, Cooked, Tool;
    platform::Ref<platform::Panel> m_backGround;
    std::vector<platform::Tone> m_backgrounds;  // a colour for each place at the bar
};
