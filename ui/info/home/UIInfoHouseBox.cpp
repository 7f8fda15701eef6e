#include "ui/info/home/UIInfoHouseBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIInfoHouseBox)

void UIInfoHouseBox::Init(bool isCompletedHouse, bool isCurrentHouse, int idHouse,
                          std::shared_ptr<platform::Picture> houseImage) {
    UNBUILT;
}
void UIInfoHouseBox::DefaultStateHouse() {
    UNBUILT;
}
void UIInfoHouseBox::StateHouse() {
    UNBUILT;
}
void UIInfoHouseBox::FillData(std::shared_ptr<platform::Picture> houseImage) {
    UNBUILT;
}
