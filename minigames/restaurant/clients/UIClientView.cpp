/*
 * Draws an order as pictures of the tool, the raw main, the topping and the finished dish, and
 * colours the sign by the guest's place. What an order does not have is hidden, so one sign can be
 * used for drinks and dishes in turn.
 */
#include "minigames/restaurant/clients/UIClientView.h"

#include "minigames/restaurant/FoodPictures.h"
#include "minigames/restaurant/data/OrderData.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Panel.h"
#include "platform/ui/widgets/ProgressBar.h"

using namespace platform;

COMPONENT_FROM(UIClientView, BaseUIView, m_backgrounds, Patience, Toppings, Main, Cooked, Tool, m_backGround)

void UIClientView::SetRoderData(const OrderData& order) {
    // -1 covers a drink, an empty list and an order that itself holds -1. Only the first topping
    // is shown.
    const int topping = order.Drink || order.Toppings.empty() ? -1 : order.Toppings.front();
    Show(Main->GetObject(), !order.Drink);
    Show(Toppings->GetObject(), topping >= 0);
    if (order.Drink) {
        Tool->picture = FoodPictures::Tool("drink");
        Cooked->picture = FoodPictures::Glass();
        return;
    }
    Tool->picture = FoodPictures::Tool(order.ToolIcon);
    Main->picture = FoodPictures::Raw(order.Main);
    if (topping >= 0) Toppings->picture = FoodPictures::Topping(topping);
    Cooked->picture = FoodPictures::Cooked(order.Main, topping);
}

void UIClientView::SetBackGround(int indexForUi) {
    // Wraps around: with 4 colours, place 5 takes colour 1. The list must not be empty, as the
    // remainder by zero is undefined.
    m_backGround->edge = m_backgrounds.at(std::size_t(indexForUi) % m_backgrounds.size());
}
