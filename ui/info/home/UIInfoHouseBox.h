// One house.
#pragma once
#include <memory>

#include "platform/scene/Component.h"

namespace platform {
class Picture;
}  // namespace platform

class UIInfoHouseBox : public platform::Component {
public:
    int idHouse = 0;
    bool isCompletedHouse = false, isCurrentHouse = false;
    void Init(bool isCompletedHouse, bool isCurrentHouse, int idHouse,
              std::shared_ptr<platform::Picture> houseImage);
    void DefaultStateHouse();
    void StateHouse();
    void FillData(std::shared_ptr<platform::Picture> houseImage);
};
