// One order on the HUD. A click cancels, pauses or resumes it, as its mark says.
#pragma once
#include <memory>
#include <string_view>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Alert;
class Button;
class Panel;
}  // namespace platform
class OrderQueue;
enum class EOrderActions : int;

class UIGameBoxAction : public platform::Component {
public:
    void Show(std::shared_ptr<OrderQueue> order, int slot);
    void Leave();
    void Disable();              // free for another order, at once
    void SetSlot(int slot);      // 0 is the lowest: the order that is carried out
    void activeFX(bool active);  // the ring around it

    void OnButtonCancelOrderClicked();
    void OnButtonPauseClicked();
    void OnButtonResumClicked();

    bool IsFree() const { return index < 0; }
    bool IsMoving() const { return isMoving_; }
    bool IsPaused() const;
    int GetSlot() const { return slot_; }
    int index = -1;  // the order's number

    // ---- Set by its template.
    platform::Ref<platform::Panel> panel;
    platform::Ref<platform::Button> button;
    platform::Ref<platform::Alert> mark;
    static constexpr float step = 50;  // design pixels from place to place

    void Awake() override;
    void Update() override;

private:
    enum class Mark { None, Waits, Close, Pause, Play };
    std::string_view WhatItWaitsFor() const;
    Mark ChooseMark() const;
    void ShowMark(Mark shown);
    void OnClicked();
    EOrderActions Kind() const;

    std::shared_ptr<OrderQueue> order_;
    int slot_ = 0;
    bool isMoving_ = false;
    Mark mark_ = Mark::None;
    std::string_view waitsFor_;  // the key of its text
};
