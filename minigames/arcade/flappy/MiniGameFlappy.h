// A bird between pipes: one point for each.
#pragma once
#include <deque>
#include <string>

#include "minigames/arcade/MiniGameAbstract.h"
#include "world/SceneRefs.h"

class FlappyCloud;
class FlappyPipe;
class FlappyPlayer;

class MiniGameFlappy : public MiniGameAbstract {
public:
    void Init(int level, GameEndedDelegate OnGameEnded) override;
    void CountDownUpdate() override;
    void CountDownEnd() override;
    void GameUpdate() override;
    void OnGameEnd() override;
    void CloudBackToBucket(FlappyCloud& cloud);
    void PipeBackToBucket(FlappyPipe& pipe);

    Node countdown;
    std::deque<platform::Ref<FlappyCloud>> clouds;  // gone by, used again
    std::deque<platform::Ref<FlappyPipe>> pipes;
    std::string cloudPrefab, pipePrefab;
    platform::Ref<FlappyPlayer> scenePlayer;
    Node backMoveParent, gameParent, objectsStart, objectsEnd, ground, ceil;
    float cloudFrequency = 1, pipeFrequency = 1;  // seconds
    float cloudTime = 0, pipeTime = 0;
};
