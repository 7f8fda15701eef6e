// The shelf on which the player's games, songs, recipes or outfits stand: `gamesShelf` of Engine.
//     shelf->InitShelves();   // after something was bought or sold
#pragma once
#include <algorithm>
#include <cstddef>
#include <cstdint>
#include <functional>
#include <memory>
#include <vector>

#include "platform/core/Routine.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

namespace platform {
class Camera;
class Picture;
}  // namespace platform

class GameShelf : public platform::Component {
public:
    void Awake() override;

    void InitShelves() { SetBoxes(); }
    void SetBoxes();
    platform::Routine cSetBoxes();
    virtual int FreeGameSpaces() const { return 0; }  // how many more the house can hold
    bool CanPurchaseItem() const { return FreeGameSpaces() > 0; }
    int GetInitializedGameBoxesNumber() const { return boxNumber; }

    // ---- The camera flies to it, then a collection opens.
    void StartFirstCameraTransition();
    void StartSecondCameraTransition();
    void StartCloseCameraTransition();
    static void EndCloseUp();  // of this house's shelf, if the house is ready
    void ShowScreenGames();
    void ShowScreenConsoles();

    Node endFirstCameraTransform, endSecondCameraTransform;
    platform::Ref<platform::Camera> movingCamera;
    Node boxesShelfParent;
    std::vector<Node> boxesList;
    int boxNumber = 0;  // games on show
    platform::Ref<platform::Collider> colliderFirstShelves, colliderSecondShelves;

protected:
    using Receiver = std::function<void(std::shared_ptr<platform::Picture>)>;
    struct Cover {
        std::int64_t thing;  // id of the game, song, recipe or outfit
        std::function<void(Receiver)> ask;
    };
    virtual std::vector<Cover> GetCovers() const { return {}; }  // of what stands on it, in order
    virtual void OnBoxesSet(int shown) {}

    // Owned rows without what is lent to somebody, the oldest first.
    template <class Row>
    static std::vector<Row*> Sort(std::vector<Row*> rows, std::int64_t Row::* item,
                                  bool (*isUsedByStory)(std::int64_t)) {
        std::erase_if(rows, [&](Row* row) { return row->Borrowed > 0 && !isUsedByStory(row->*item); });
        std::ranges::sort(rows, {}, [](Row* row) { return std::int64_t(row->Id); });
        return rows;
    }

private:
    using Screen = void (GameShelf::*)();
    void FlyTo(platform::SceneObject& end, Screen open);

    std::size_t covered_ = 0;           // boxes whose covers are there
    std::vector<std::int64_t> things_;  // the thing whose cover each box shows or waits for; 0: none
    platform::Routines::Id filling_{};
};
