// A kitchen tool.
#pragma once
#include <set>
#include <vector>

#include "world/objects/TActionObject.h"
#include "world/objects/work/PieceHolder.h"

class TGenericUtensilio : public TActionObject {
public:
    void Awake() override;
    void Start() override;
    std::vector<MenuData> Offer() override;
    void OnActionClicked(int action) override;
    bool CheckOutline() const override;
    int GetUniqueID() const override;
    platform::Ref<CameraWebCamRealtimeRT> GetCameraWebcamController() const override;
    void SetParent(platform::SceneObject& parent);  // exactly there
    void StartAnimation(Character character);
    void StopAnimation(Character character);
    bool StandsTall() const;  // on the worktop, so it may hide the cook from a camera
    bool HidesCook(platform::vec3 cook, platform::vec3 eye) const;
    bool IsOven() const;  // it stands where the kitchen's stove would be

    int utensilio = 0;  // the id of its row in Cocina_utensilio_data
    int group = 0;
    Node trDuoPassive;
    platform::Ref<TGenericUtensilio>
        atItsPlace;  // if this is the model for the hands: the one that lies there
    platform::Ref<CameraWebCamRealtimeRT> cameraWebRT;

private:
    void RecordTechnique();
    void SetInUse(bool used);
    bool ShowsCookingTo(platform::vec3 eye) const;  // it is in use, and not only seen from behind

    bool isInUse_ = false;
    std::set<const PlayerStateManager*> cooks_;  // who share a big one
    std::vector<platform::Ref<platform::Animator>>
        myAnimators;  // pieces seen only while somebody cooks with it
    PieceHolder pieces_;
};
