#include "world/furnishing/shelves/GameShelf.h"

#include <utility>

#include "characters/camera/CameraControllers.h"
#include "platform/core/Log.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/Collider.h"
#include "services/interface/Ui.h"
#include "services/sound/SoundManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "world/furnishing/Placing.h"

COMPONENT(GameShelf, endFirstCameraTransform, endSecondCameraTransform, movingCamera, boxesShelfParent,
          colliderFirstShelves, colliderSecondShelves)

static constexpr float flight = 2;  // seconds

void GameShelf::Awake() {
    boxesList.clear();
    if (boxesShelfParent)
        for (const auto& box : boxesShelfParent->GetChildren()) boxesList.push_back(box.get());
}

void GameShelf::SetBoxes() {
    if (!IsActive())
        return platform::LogWarning(
            "This object is no active in scene so its coroutine will not be launched");
    StopRoutine(filling_);  // the new round fills the rest, too, and two at once would need twice the time
    filling_ = StartRoutine(cSetBoxes());
}

platform::Routine GameShelf::cSetBoxes() {
    const std::vector<Cover> covers = GetCovers();
    co_await platform::NextFrame();
    GameShelf::Awake();
    const std::size_t shown = std::min(covers.size(), boxesList.size());
    const auto show = [this](std::size_t box, bool isThere) {
        if (boxesList[box]) boxesList[box]->SetActive(isThere);
    };
    things_.resize(boxesList.size());
    // Hide the boxes that have no cover yet.
    for (std::size_t i = covered_; i < boxesList.size(); ++i) show(i, false);
    for (std::size_t i = 0; i < shown; ++i) {
        show(i, true);
        covered_ = std::max(covered_, i + 1);
        const std::int64_t thing = covers[i].thing;
        if (std::exchange(things_[i], thing) == thing) continue;
        try {
            covers[i].ask([self = platform::Ref<GameShelf>(this), i, thing,
                           put = Placing::CoverFor(boxesList[i])](std::shared_ptr<platform::Picture> cover) {
                // A photo can take so long that the box is for another thing by then.
                if (self && self->things_[i] == thing) put(std::move(cover));
            });
        } catch (const std::exception& error) {
            platform::LogInfo("EXCEPTION: ", error.what());
            things_[i] = 0;
        }
        co_await platform::NextFrame();
    }
    for (std::size_t i = shown; i < boxesList.size(); ++i) show(i, false);
    covered_ = shown;
    OnBoxesSet(int(shown));
}

// ---- The camera's flight to the shelf
void GameShelf::FlyTo(platform::SceneObject& end, Screen open) {
    CameraControllers& cameras = *Game::instance->cameras;
    if (cameras.mainCamera) {
        const platform::SceneObject& from = cameras.mainCamera->GetObject();
        movingCamera->GetObject().SetPosition(from.GetPosition());
        movingCamera->GetObject().SetTurn(from.GetTurn());
    }
    cameras.SetCamera(movingCamera);
    cameras.MoveCameraTo(movingCamera, end.GetPosition(), platform::DegreesFromTurn(end.GetTurn()), flight,
                         [self = platform::Ref<GameShelf>(this), open] {
                             if (self) (self.Get()->*open)();
                         });
    SoundManager::playSound("tutorial_zoom");
}

void GameShelf::StartFirstCameraTransition() {
    if (!movingCamera || !endFirstCameraTransform) return ShowScreenGames();
    if (colliderFirstShelves) colliderFirstShelves->SetEnabled(false);
    FlyTo(*endFirstCameraTransform, &GameShelf::ShowScreenGames);
}
void GameShelf::StartSecondCameraTransition() {
    if (!movingCamera || !endSecondCameraTransform) return ShowScreenConsoles();
    if (colliderSecondShelves) colliderSecondShelves->SetEnabled(false);
    FlyTo(*endSecondCameraTransform, &GameShelf::ShowScreenConsoles);
}
void GameShelf::StartCloseCameraTransition() {
    for (const auto& collider : {colliderFirstShelves, colliderSecondShelves})
        if (collider) collider->SetEnabled(true);
    if (movingCamera) movingCamera->GetObject().SetActive(false);
    if (Game::instance && Game::instance->cameras) Game::instance->cameras->SetMainCamera();
}

void GameShelf::EndCloseUp() {
    if (Game::instance && !Game::instance->loading && Engine::Get()->gamesShelf)
        Engine::Get()->gamesShelf->StartCloseCameraTransition();
}

void GameShelf::ShowScreenGames() {
    Ui::ShowScreen(EPopup::CollectionGames);
}
void GameShelf::ShowScreenConsoles() {
    Ui::ShowScreen(EPopup::CollectionConsoles);
}
