// The base of the menu's pages: they come and go with a small movement.
#pragma once
#include <functional>

#include "platform/scene/Component.h"

class UIMainScreen : public platform::Component {
public:
    virtual void OnCancel() {}  // Escape or B
    using DelegateOnFinish = std::function<void()>;
    virtual void PreInit() {}  // once, while the menu loads
    virtual void Init() {}     // each time before it comes
    virtual void In(DelegateOnFinish callback);
    virtual void Out(DelegateOnFinish callback);
    void OnAnimationFinish_In();
    void OnAnimationFinish_DisableImmediately();
    void OnAnimationFinish_DisableImmediatelyDelay(float seconds);

private:
    void Finish();
    DelegateOnFinish callback;
};
