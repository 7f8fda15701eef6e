// The clickable part of the delivery box (BoxPresent): open it, or film how it is opened.
#pragma once
#include "world/objects/TActionObject.h"

class TBoxGift : public TActionObject {
public:
    void Start() override;
    std::vector<MenuData> Offer() override;
    void OnActionClicked(int action) override;
    platform::Ref<CameraWebCamRealtimeRT> GetCameraWebcamController() const override;

    platform::Ref<CameraWebCamRealtimeRT> cameraWebUnboxing;

private:
    void FilmUnboxing();
};
