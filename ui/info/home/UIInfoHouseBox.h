// One house among all: left behind, lived in, or still ahead.
#pragma once
#include <memory>

#include "platform/scene/Component.h"

namespace platform {
class Image;
class Label;
class Picture;
class Widget;
}  // namespace platform

class UIInfoHouseBox : public platform::Component {
public:
    void Init(bool isCompletedHouse, bool isCurrentHouse, int idHouse,
              std::shared_ptr<platform::Picture> houseImage);

    platform::Ref<platform::Image> houseImage;
    platform::Ref<platform::Label> nameText, DescriptionText, requerimentsText;
    platform::Ref<platform::Label> rentText, speedText, workSlotsText, levelText, skillText;
    platform::Ref<platform::SceneObject> requerimentsBox;  // only for those still ahead
    platform::Ref<platform::SceneObject> blockedGo, completedHouseGo, currentHouseGo, skillBoxGo;
    platform::Ref<platform::Widget> houseAlpha;
    int idHouse = 0;
    bool isCompletedHouse = false, isCurrentHouse = false;

private:
    void StateHouse();
    void FillData(std::shared_ptr<platform::Picture> picture);
};
