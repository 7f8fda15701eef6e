#include "ui/menu/UIMainScreen.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Widget.h"

using namespace platform;

COMPONENT(UIMainScreen)

void UIMainScreen::In(DelegateOnFinish whenIn) {
    GetObject().SetActive(true);
    callback = std::move(whenIn);
    GetObject().NeedComponent<Widget>().Appear();
    CallLater(Style::screenComes, [this] { OnAnimationFinish_In(); }, "in");
}

void UIMainScreen::Out(DelegateOnFinish whenOut) {
    CancelCalls("in");
    callback = std::move(whenOut);
    GetObject().NeedComponent<Widget>().FadeTo(0, Style::screenLeaves);
    OnAnimationFinish_DisableImmediatelyDelay(Style::screenLeaves);
}

void UIMainScreen::Finish() {
    if (const DelegateOnFinish finished = std::exchange(callback, {})) finished();
}

void UIMainScreen::OnAnimationFinish_In() {
    Finish();
}
void UIMainScreen::OnAnimationFinish_DisableImmediately() {
    GetObject().SetActive(false);
    Finish();
}
void UIMainScreen::OnAnimationFinish_DisableImmediatelyDelay(float seconds) {
    CallLater(seconds, [this] { OnAnimationFinish_DisableImmediately(); }, "out");
}
