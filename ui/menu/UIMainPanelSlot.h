// One saved game.
#pragma once
#include <functional>
#include <string>

#include "platform/scene/Component.h"

namespace platform {
class Button;
class SceneObject;
struct PointerEvent;
}  // namespace platform
class UIMainLoad;
class UIPopupAlert;

class UIMainPanelSlot : public platform::Component {
public:
    using OnGameDeleted = std::function<void()>;
    std::string filename;
    platform::Ref<platform::Button> buttonLoad, buttonDelete;
    void Fill(UIMainLoad& uiParent, platform::Ref<platform::SceneObject> container, std::string filename,
              platform::Ref<UIPopupAlert> popup, OnGameDeleted deleteCallback);
    void FillEmpty();
    void OnButtonLoadClicked();
    void OnDelete();
    void OnPointerEnter(platform::PointerEvent& event) override;
    void OnPointerExit(platform::PointerEvent& event) override;
};
