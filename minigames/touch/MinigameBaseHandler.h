// A button on the screen that plays a minigame, for fingers. Two thumbs play at once, so it hears each finger
// by itself; the interface follows only the first.
#pragma once
#include "minigames/touch/HandlerButtonType.h"
#include "platform/scene/Component.h"

class MinigameBaseHandler : public platform::Component {
public:
    HandlerButtonType buttonType = HandlerButtonType::HBT_UP;

    void Update() override;
    void OnPointerDown(platform::PointerEvent& event) override;
    void OnPointerUp(platform::PointerEvent& event) override;

protected:
    virtual void Press() {}
    virtual void Release() {}
    void WarnOfNoGame(std::string_view game) const;

private:
    bool isTouched_ = false;
};
