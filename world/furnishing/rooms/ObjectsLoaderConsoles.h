// The gaming room: puts consoles where one plays, or on the shelf.
#pragma once
#include <map>
#include <string>

#include "platform/core/Routine.h"
#include "platform/scene/Component.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "world/SceneRefs.h"

class CameraWebCamRealtimeRT;
namespace DAO {
struct Gaming_platforms_owned;
}

class ObjectsLoaderConsoles : public platform::Component {
public:
    using GamingPlatform = GamingPlatformDAO::GamingPlatform;

    void Awake() override;
    platform::Routine LoadConsoles();
    void GetSceneReferences();
    Node CreateConsole(GamingPlatform platform);
    void FinishConsoleColocation(GamingPlatform platform, Node object, Node place);
    Node GetConsoleDestiny(const DAO::Gaming_platforms_owned& owned) const;
    const std::map<GamingPlatform, Node>& GetConsoles() const { return consolesLoaded; }
    void ReUpdateConsoles();

    Node shelfConsoles;
    Node consoleStartAction, portableStartAction, tabletStartAction;  // where one stands to play
    Node consoleStartActionPasive, portableStartActionPasive, tabletStartActionPasive;  // and the second one
    Node cameraConsolesAndMobile, cameraPortablesAndTablets;
    platform::Ref<CameraWebCamRealtimeRT> webCameraConsolesAndMobile, webCameraPortablesAndTablets;
    std::map<GamingPlatform, Node> consolesLoaded;
    std::map<std::string, Node, std::less<>> anchorsConsolesActive, anchorsConsolesShelf;  // by platform
};
