// The shelf on which the player's games, songs, recipes or outfits stand: `gamesShelf` of Engine.
//     shelf->InitShelves();   // after something was bought or sold
#pragma once
#include <vector>

#include "platform/core/Routine.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class GameShelf : public platform::Component {
public:
    void Awake() override;

    void InitShelves() { SetBoxes(); }
    void SetBoxes();
    virtual platform::Routine cSetBoxes();
    virtual int FreeGameSpaces() const { return 0; }  // how many more the house can hold
    bool CanPurchaseItem() const { return FreeGameSpaces() > 0; }
    int GetInitializedGameBoxesNumber() const { return boxNumber; }

    // ---- The camera flies to it, then a collection opens.
    void StartFirstCameraTransition();
    void StartSecondCameraTransition();
    void StartCloseCameraTransition();
    void ShowScreenGames();
    void ShowScreenConsoles();
    void CancellAllTransitions();

    Node endFirstCameraTransform, endSecondCameraTransform, movingCamera;
    Node boxesShelfParent;
    std::vector<Node> boxesList;
    int boxNumber = 0;  // games on show
    platform::Ref<platform::Collider> colliderFirstShelves, colliderSecondShelves;
};
