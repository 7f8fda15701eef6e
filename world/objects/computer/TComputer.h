// A computer: where videos begin. It is made of parts (TComputerPart), wears out, smokes, breaks, and can be
// repaired or replaced. Its health is in ComputerHealth.cpp, its menu in ComputerMenu.cpp.
#pragma once
#include <cstdint>
#include <vector>

#include "world/objects/consoles/TGenericConsole.h"

class ObjectsLoaderComputer;
class TComputerPart;
class TComputer_AlertSign;
namespace platform {
class Particles;
}
namespace DAO {
struct Technology_item;
struct Technology_owned;
}  // namespace DAO

class TComputer : public TGenericConsole {
public:
    void Start() override;
    void Update() override;
    void MyUpdate() override;
    std::vector<MenuData> Offer() override;
    void OnActionClicked(int action) override;
    bool CheckOutline() const override;
    int GetUniqueID() const override { return -group; }
    platform::Ref<CameraWebCamRealtimeRT> GetCameraWebcamController() const override;

    // ---- Its parts.
    void UpdateIsComplete();  // looks for them, and for its case among what the player owns
    bool IsComplete() const { return IAmcomplete; }
    const DAO::Technology_item* GetComputerTechnologyItem() const { return computerPartItem; }
    void OpenInfoMenu();

    // ---- Its health: minutes of use that are left.
    void UpdateBase();
    void UpdateHealth();
    void DecreaseHealthByUse();  // by one frame
    float GetRemainingLifetime() const;
    float GetLifeTimeRepair() const;  // below it one should repair it
    float GetLifeTimeDead() const;    // below it nothing works
    bool IsWorn() const { return GetRemainingLifetime() < GetLifeTimeRepair(); }
    bool IsWornOut() const {
        return GetRemainingLifetime() < .5f * GetLifeTimeRepair();
    }  // too much for some
    static constexpr std::int64_t mostRepairs = 3;
    std::int64_t GetNumReparations() const;
    void SetRemainingLifetime(float value);
    void ResetRemainingLifetime();
    void InitHealthForDeprecated();
    bool freeRepair() const;  // the player can do it without a technician
    struct Repairs {
        bool repair = false, replace = false;
    };
    Repairs GetPossibleRepairs();
    bool IsRepairPlanned() const;  // the player is about to do it
    void ChooseRepair();           // the player does it, or pays for a technician
    void Repair();
    void AddReparation();
    void Replace();  // pays for a new case
    void NewDeliveryPC();
    float GetRepairCost() const;
    float GetReplacementCost() const;
    static int GetNumberComputersBroken();
    static platform::Ref<TComputer> GetComputersBroken();  // the first

    // ---- Smoke.
    bool IsShowingSmoke() const { return smokeShownLevel > 0; }
    void stopSmoke();
    void forceStopSmoke();     // nothing smokes while its monitor is away
    void recoverSmokeState();  // and now it may again
    void OnFloorDisable();
    void OnFloorEnable();

    bool canBreak = false;
    bool isDead = false;
    bool IAmcomplete = false, initialized = false;
    int smokeShownLevel = -1;  // 1 broken, 2 badly, 3 a little
    bool isWearTold = false;   // the player has read of its wear since it was last repaired
    bool overridingSmoke = false;
    bool hasToShowPopupBroken = true;
    const DAO::Technology_item* computerPartItem = nullptr;  // its case
    DAO::Technology_owned* computerCaseOwned = nullptr;
    std::vector<platform::Ref<TComputerPart>> parts;
    platform::Ref<platform::Collider> myCollider;
    platform::Ref<platform::Particles> smoke1, smoke2, smoke3;
    Node trStartRepair, trStartShot;  // where the technician and the archer stand
    Node endCameraCreativityTransform, creativityCamera;
    platform::Ref<platform::Animator> animatorTaburete;  // the stool of a second player
    platform::Ref<CameraWebCamRealtimeRT> cameraWebcamRT;
    platform::Ref<ObjectsLoaderComputer> myObjectLoader;
    platform::Ref<TComputer_AlertSign> workingAlertsign;
    std::int64_t pc_repair_value = 0, pc_dead_value = 0;  // percent of its lifetime

protected:
    int GetQueueKey() const override { return group + 10; }  // not that of a console at the same table

private:
    bool IsOnShownFloor() const;
    bool CanShowSmoke() const;
    void ShowSmoke(int level);
    bool IsTechnicianHere() const;
};

TComputer* ComputerAt(int group);  // of that desk, or none
