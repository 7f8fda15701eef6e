// A workshop for fashion: sewing machine, dyes, make-up, hair.
#pragma once
#include <vector>

#include "world/objects/TActionObject.h"

class ModaWorkShop_FX;
enum class WorkshopName : int;

class TGenericTaller : public TActionObject {
public:
    void Awake() override;
    void Start() override;
    void ClickedObject(platform::vec3 point) override;
    bool CheckOutline() const override;
    int GetUniqueID() const override;
    platform::Ref<CameraWebCamRealtimeRT> GetCameraWebcamController() const override;
    void SetParent(platform::SceneObject& parent);  // exactly there
    void StartAnimation(Character character);
    void StopAnimation(Character character);

    WorkshopName taller{};
    int group = 0;
    Node trDuoPassive;
    platform::Ref<CameraWebCamRealtimeRT> cameraWebRT;
    std::vector<platform::Ref<ModaWorkShop_FX>> fx;
};
