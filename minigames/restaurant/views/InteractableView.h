// A piece that one can press, hold and point at.
#pragma once
#include <functional>

#include "minigames/restaurant/views/BaseView.h"
#include "platform/core/Event.h"
#include "platform/core/Math.h"

class OutlineObject;

class InteractableView : public BaseView {
public:
    using Callback = std::function<void()>;

    void OnEnable() override;
    void OnDisable() override;
    void LateUpdate() override;  // lights up under the pointer
    using BaseView::Init;
    virtual void Init(const std::string& model3D, Node position, Callback clickedCallback,
                      Callback onOverAction);
    virtual void ClickedAction() = 0;
    void SetOutlineColor(platform::Colour color);
    void SetOutLine(bool on);
    bool ClickedOnMe() const;

    bool OnOver = false;  // the pointer shows that it can be taken
    Callback ClickedCallback, OnOverAction;
    platform::Ref<OutlineObject> m_outLiner;
    bool action = false;  // a press is under way

private:
    platform::Subscription press_, release_;
};
