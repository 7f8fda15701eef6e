// An entry of a shop's filter.
#pragma once
#include <any>
#include <string>

#include "platform/scene/Component.h"

namespace platform {
class Button;
class Label;
class SceneObject;
}  // namespace platform

class UIFilterItem : public platform::Component {
public:
    platform::Ref<platform::Label> textFilter;
    platform::Ref<platform::Button> btn;
    platform::Ref<platform::SceneObject> detail;
    std::any data;
    void SetData(std::string text, std::any data);
};
