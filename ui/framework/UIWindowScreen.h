// A screen that is a window over the house. It fills itself when it opens; its close button, Escape and the
// gamepad's B all lead to OnButtonClose.
#pragma once
#include "platform/core/Event.h"
#include "platform/scene/SceneObject.h"
#include "ui/framework/UIGenericScreen.h"

namespace platform {
class Button;
}  // namespace platform

class UIWindowScreen : public UIGenericScreen {
public:
    void In(delegate_InFinished callback) override;
    virtual void OnButtonClose();

    void OnCancel() override { OnButtonClose(); }

    platform::Ref<platform::Button> closeButton;

protected:
    // A copy of a template at the end of a list; gives its component.
    template <class Box>
    static Box& AddBox(std::string_view path, platform::SceneObject& list) {
        return Instantiate(path, list).template NeedComponent<Box>();
    }
    static void Clear(platform::SceneObject& list);
    static void BeginAt(platform::Button& button);  // keys and gamepad do
    bool HoldsLesson() const;                       // the tutorial waits for a click on it

private:
    static platform::SceneObject& Instantiate(std::string_view path, platform::SceneObject& list);
};
