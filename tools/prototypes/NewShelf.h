// A shelf of games: the one that is picked slides out and shows its cover.
#pragma once
#include <vector>

#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}

class NewShelf : public platform::Component {
public:
    void SelectGame(int num);
    void FoldCurrentGame();
    void MoveShelf();
    void completeShelfPos();
    void unfoldComplete();
    void updateShelfPos(float x);
    void updateTweenOut(float amount);  // 0 in the shelf, 1 out of it
    platform::Routine cLoadGames();

    std::vector<platform::Ref<platform::SceneObject>> gamelist;

    // ---- Set by its template.
    platform::Ref<platform::SceneObject> parent;
    float dist = 0, displaceTime = 0, unfoldTime = 0, foldTime = 0;
    int num_games = 0;

    void Start() override;
    void Update() override;
};
