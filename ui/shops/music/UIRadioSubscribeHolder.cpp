#include "ui/shops/music/UIRadioSubscribeHolder.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "ui/shops/music/UIRadiofyShop.h"

COMPONENT_FROM(UIRadioSubscribeHolder, UIRadioFacts, subscribeButton)

void UIRadioSubscribeHolder::initialize(const DAO::Radio_station_data& radio) {
    Show(radio);
    GetObject().name = radioName->text;
    Listen(subscribeButton->clicked,
           [this, &radio] { GetObject().FindComponentAbove<UIRadiofyShop>()->subscribeToRadio(radio); });
}
