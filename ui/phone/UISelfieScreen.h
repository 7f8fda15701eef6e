// What one sees while taking a selfie: the frame, the shutter, the way back. Dragging turns the phone.
#pragma once
#include "ui/framework/UIWindowScreen.h"

class UISelfieScreen : public UIWindowScreen {
public:
    void Awake() override;
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void Update() override;
    void OnBeginDrag(platform::PointerEvent& event) override;
    void OnDrag(platform::PointerEvent& event) override;
    bool WaitsForPlayer() const override;
    void OnTakePhoto();

    platform::Ref<platform::Button> shutter;
};
