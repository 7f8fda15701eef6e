// A drawer, a wardrobe, a box: a click opens it, the next one closes it. Its Animator has a controller like
// house/openable.
#pragma once
#include "platform/scene/Component.h"

class Openable : public platform::Component {
public:
    void SetOpen(bool open);
    bool IsOpen() const { return isOpen_; }
    void OnPointerClick(platform::PointerEvent& event) override;

private:
    bool isOpen_ = false;
};
