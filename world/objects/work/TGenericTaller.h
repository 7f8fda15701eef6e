// A workshop for fashion: sewing machine, dyes, make-up, hair.
#pragma once
#include <vector>

#include "simulation/shops/fashion/ModaShopDAO.h"
#include "world/objects/TActionObject.h"

class ModaWorkShop_FX;

class TGenericTaller : public TActionObject {
public:
    void Awake() override;
    void Start() override;
    bool CheckOutline() const override;
    int GetUniqueID() const override;
    platform::Ref<CameraWebCamRealtimeRT> GetCameraWebcamController() const override;
    void SetParent(platform::SceneObject& parent);  // exactly there
    void StartAnimation(Character character);
    void StopAnimation(Character character);

    ModaShopDAO::WorkshopName taller{};
    int group = 0;
    Node trDuoPassive;
    platform::Ref<CameraWebCamRealtimeRT> cameraWebRT;
    std::vector<platform::Ref<ModaWorkShop_FX>> fx;

private:
    void ShowEffects(bool shown);
};
