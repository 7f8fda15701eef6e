// Opens and closes arcade games.
//     MiniGameController::ShowMiniGame(MiniGameController::GetMiniGame(MiniGameType::LunarLander));
#pragma once
#include <vector>

#include "minigames/arcade/MiniGameType.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class MiniGameAbstract;

class MiniGameController : public platform::Component {
public:
    static inline platform::Ref<MiniGameController> instance;       // of this scene, or none
    static inline platform::Ref<MiniGameAbstract> currentMiniGame;  // the one on show, or none

    static platform::Ref<MiniGameAbstract> GetMiniGame(
        MiniGameType type);  // a new one; none if it is missing
    static platform::Ref<MiniGameAbstract> GetRandomMiniGame();
    static void ShowMiniGame(platform::Ref<MiniGameAbstract> minigame);
    static void CloseCurrentMinigame();  // nothing if none is open
    static void LetTheHouseBeClicked(bool allowed);

    void Awake() override;
    void OnEnable() override;

    // ---- Set by its template.
    Node container;  // where a game is put
    std::vector<Node> camerasUsed;

private:
    void ShowCameras(bool shown);
};
