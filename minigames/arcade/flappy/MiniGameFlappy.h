// A goose flies between lighthouses: one point for each pair.
#pragma once
#include <deque>
#include <string>

#include "minigames/arcade/MiniGameAbstract.h"
#include "world/SceneRefs.h"

class FlappyPlayer;
class FlappyScenery;

class MiniGameFlappy : public MiniGameAbstract {
public:
    void Init(int level, GameEndedDelegate OnGameEnded) override;
    void CountDownEnd() override;
    void GameUpdate() override;
    void OnGameEnd() override;

    // ---- Set by its template.
    std::string cloudPrefab, pipePrefab;
    platform::Ref<FlappyPlayer> scenePlayer;
    Node backMoveParent, gameParent, objectsStart, objectsEnd, ground, ceil;
    float cloudFrequency = 1, pipeFrequency = 1;  // seconds between two

private:
    using Bucket = std::deque<platform::Ref<FlappyScenery>>;  // gone by, used again
    template <class Kind>
    void Send(Bucket& bucket, const std::string& prefab, platform::SceneObject& parent, float y);

    Bucket clouds, pipes;
    double cloudTime = 0, pipeTime = 0;
};
