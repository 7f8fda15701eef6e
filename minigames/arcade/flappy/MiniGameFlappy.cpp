#include "minigames/arcade/flappy/MiniGameFlappy.h"

#include "minigames/arcade/flappy/FlappyCloud.h"
#include "minigames/arcade/flappy/FlappyPipe.h"
#include "minigames/arcade/flappy/FlappyPlayer.h"
#include "platform/core/Random.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"

using namespace platform;

COMPONENT_FROM(MiniGameFlappy, MiniGameAbstract, cloudPrefab, pipePrefab, scenePlayer, backMoveParent,
               gameParent, objectsStart, objectsEnd, ground, ceil, cloudFrequency, pipeFrequency)

void MiniGameFlappy::Init(int level, GameEndedDelegate OnGameEnded) {
    MiniGameAbstract::Init(level, std::move(OnGameEnded));
    clouds.clear();
    pipes.clear();
}

void MiniGameFlappy::CountDownEnd() {
    MiniGameAbstract::CountDownEnd();
    scenePlayer->StartGame();
}

template <class Kind>
void MiniGameFlappy::Send(Bucket& bucket, const std::string& prefab, SceneObject& parent, float y) {
    Ref<FlappyScenery> next;
    if (bucket.empty()) {
        next = World::Get().Instantiate(prefab, &parent).template NeedComponent<Kind>();
    } else {
        next = bucket.front();
        bucket.pop_front();
    }
    static_cast<Kind&>(*next).Init({objectsStart->GetLocalPosition().x, y, 0},
                                   objectsEnd->GetLocalPosition().x,
                                   [&bucket](FlappyScenery& gone) { bucket.push_back(&gone); });
}

void MiniGameFlappy::GameUpdate() {
    const double now = Time::SinceSceneLoaded();
    if (now > cloudTime + cloudFrequency) {
        const float top = ceil->GetLocalPosition().y, high = top - ground->GetLocalPosition().y;
        Send<FlappyCloud>(clouds, cloudPrefab, *backMoveParent, top - high * Random::Looks().Range(.3f, .9f));
        cloudTime = now;
    }
    if (now > pipeTime + pipeFrequency) {
        Send<FlappyPipe>(pipes, pipePrefab, *gameParent, 0);
        pipeTime = now;
    }
}

void MiniGameFlappy::OnGameEnd() {
    scenePlayer->EndGame();
    for (FlappyScenery* const thing : GetObject().FindComponents<FlappyScenery>()) thing->Stop();
}
