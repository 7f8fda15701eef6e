// A shelf of games: the one that is picked slides out and shows its cover.
#pragma once
#include <string>
#include <vector>

#include "platform/core/Math.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class NewShelf : public platform::Component {
public:
    void SelectGame(int num);
    void FoldCurrentGame();
    void MoveShelf();
    void completeShelfPos();
    void unfoldComplete() { unfolding = false; }
    void updateShelfPos(float x);
    void updateTweenOut(float amount);  // 0 in the shelf, 1 out of it
    platform::Routine cLoadGames();

    std::vector<Node> gamelist;

    // ---- Set by its template.
    Node parent;                // the shelf
    std::string gameboxPrefab;  // with a SpriteRenderer for the cover
    float dist = .05f, displaceTime = .3f, unfoldTime = .5f, foldTime = .4f;
    int num_games = 0;

    void Start() override;
    void Update() override;

private:
    Node currentObj;
    int currentNum = 0, wantedNum = 0;
    platform::vec3 originalPos{0};
    bool unfolding = false;  // or folding, or sliding
};
