// A spot on the red carpet where one poses for the press, and its guard.
#pragma once
#include "world/objects/TActionObject.h"

class PlayerSoundManager;

class TPoseFor : public TActionObject {
public:
    void Start() override;
    void Update() override;  // the flashes
    std::vector<MenuData> Offer() override;
    void OnActionClicked(int action) override;
    int GetCurrentPosingCount() const { return countPosing; }
    void TriggerSecurityStop();
    void TriggerSecurityPass();
    void MakeSecurityTellWait();
    static void GuardSays(std::string_view titleKey, std::string text);

    Node goFXCameraFlash;
    platform::Ref<platform::Animator> animatorCameraFlash;
    Character associatedSecurity;
    platform::Ref<platform::Collider> theCollider;  // bars the way until one has posed
    platform::Ref<PlayerSoundManager> sound;
    bool userPosed = false;
    int countPosing = 0;
    bool is_reset = true;

private:
    platform::Routine cMark();
    void Flash(std::string_view rate);

    Node sign_;  // over the spot, until the player has posed
};
