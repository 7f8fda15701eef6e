// Everything that one can play games on, the computer included.
#pragma once
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "world/objects/TActionObject.h"

class TCollectionConsoles;

class TGenericConsole : public TActionObject {
public:
    using GamingPlatform = GamingPlatformDAO::GamingPlatform;

    void Start() override;
    std::vector<MenuData> Offer() override;
    void OnActionClicked(int action) override;
    int GetUniqueID() const override;
    int GetGroup() const override { return group; }
    platform::Ref<CameraWebCamRealtimeRT> GetCameraWebcamController() const override;
    void OpenSellMenu();

    GamingPlatform platform{};
    int group = 0;      // the table it stands on; for a computer its place in the house, from 0
    Node trDuoPassive;  // where the second player stands
    platform::Ref<CameraWebCamRealtimeRT> cameraWebRT;

private:
    TCollectionConsoles* GetBoard() const;  // on which it stands
};
