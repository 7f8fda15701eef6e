// A piece that one can press, hold and point at. CursorController finds out which one that is.
#pragma once
#include <functional>

#include "minigames/restaurant/views/BaseView.h"
#include "platform/core/Math.h"

class OutlineObject;
namespace platform {
class Camera;
}

class InteractableView : public BaseView {
public:
    using Callback = std::function<void()>;

    using BaseView::Init;
    virtual void Init(const std::string& model3D, Node position, Callback clickedCallback,
                      Callback onOverAction);
    virtual void ClickedAction() {}  // what the piece itself does, before the kitchen hears of it
    virtual bool AnswersPress() const { return true; }  // false: only when it is let go
    void Click();
    void SetOutline(platform::Colour colour);  // the line around it
    void SetOutline(bool canUse);              // green, or red
    void SetOutLine(bool on);
    bool ClickedOnMe() const { return action; }
    platform::vec2 GetPointOnScreen(const platform::Camera& camera) const;  // pixels

    bool OnOver = false;  // the pointer shows that it can be taken; set by its template
    Callback ClickedCallback, OnOverAction;
    platform::Ref<OutlineObject> m_outLiner;
    bool action = false;  // a press lies on it
};
