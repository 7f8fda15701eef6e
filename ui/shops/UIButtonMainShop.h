// A large tile that leads into a shop, or into a part of one.
#pragma once
#include <string>

#include "platform/ui/Control.h"

namespace platform {
class Icon;
class Image;
class Label;
class Panel;
}  // namespace platform

class UIButtonMainShop : public platform::Control {
public:
    struct Sign {
        std::string name, line;
        std::string picture;
        platform::Tone tint;
        bool isOpen = true, hasNews = false;
    };
    static UIButtonMainShop& Add(platform::SceneObject& parent, const Sign& sign);
    float FocusRadius() const override;

    platform::Ref<platform::Panel> backing;
    platform::Ref<platform::Image> front;
    platform::Ref<platform::Icon> lock;
    platform::Ref<platform::Label> title, line;
    platform::Ref<platform::SceneObject> newNotification;

protected:
    void OnClicked() override;
    void Paint(platform::Painter& painter, const platform::Rect& box) override;
};
