// A screen that is a window over the house. It fills itself when it opens; its close button, Escape and the
// gamepad's B all lead to OnButtonClose.
//
// On some, something is made: a song, an outfit, the plan of a concert. Nothing of that goes without a
// question, and nothing is asked when nothing would be lost. Such a screen says in Work() what there is, and
// BeginWork() when it offers it untouched; every way that throws the work away goes through LeaveWork.
#pragma once
#include <functional>
#include <string>
#include <string_view>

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

    virtual std::string Work() const { return {}; }  // all that was chosen and written, one after the other
    void BeginWork() { untouched_ = Work(); }
    void LeaveWork(std::function<void()> leave, std::string_view question = "_confirm_cancel_changes");

private:
    std::string untouched_;
    static platform::SceneObject& Instantiate(std::string_view path, platform::SceneObject& list);
};
