/*
 * Shows a row of game boxes, of which the selected one is brought out and turned. Start fills the
 * tables and cLoadGames builds the row, after which Update turns keys and clicks into SelectGame.
 * A change runs as a chain in which each tween starts the next step when it ends: fold the old
 * box, slide the shelf, unfold the new box. `unfolding` is set at the start of the chain and keeps
 * Update from starting another one meanwhile.
 */
#include "tools/prototypes/NewShelf.h"

#include <algorithm>

#include "data/DAOExcel.h"
#include "data/tables/Gaming_game.h"
#include "platform/core/Log.h"
#include "platform/input/Input.h"
#include "platform/render/Camera.h"
#include "platform/render/Picture.h"
#include "platform/render/SpriteRenderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/space/Collider.h"
#include "platform/space/Space.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/video/studio/CaratulaGenerator.h"

using namespace platform;

COMPONENT(NewShelf, parent, gameboxPrefab, dist, displaceTime, unfoldTime, foldTime, num_games)

void NewShelf::Start() {
    constexpr std::int64_t savegame = 1;
    DAO::DAOExcel::loadGame({});
    GamingGameLibraryDAO::GenerateDefaultGames(savegame);
    GamingGameLibraryDAO::GenerateLaunchGames(savegame);
    StartRoutine(cLoadGames());
}

Routine NewShelf::cLoadGames() {
    // The index of the box selected at first, or the last one if there are fewer: with ten games
    // it is 9.
    constexpr int first = 17;
    for (const DAO::Gaming_game* game : DAO::DAOExcel::Gaming_game->FillData({}, {}, num_games, true)) {
        LogInfo(game->Name);
        SceneObject& box = World::Get().Instantiate(gameboxPrefab, parent.Get());
        box.SetLocalDegrees({-90, 0, -90});
        // The list does not contain this box yet, so its size is the box's index: the third box
        // stands 2 * dist along.
        box.SetLocalPosition(box.GetLocalPosition() + vec3(float(gamelist.size()) * dist, 0, 0));
        gamelist.push_back(box);
        CaratulaGenerator::Instance().GetCaratulaForGame(
            *game, [cover = Node(box)](std::shared_ptr<Picture> picture) {
                // The cover may be delivered later or not at all, so both the box and the picture
                // are checked.
                if (cover && picture)
                    cover->FindComponent<SpriteRenderer>()->texture = std::make_shared<Texture>(*picture);
            });
        // One box per frame spreads the work of loading.
        co_await NextFrame();
    }
    if (!gamelist.empty()) SelectGame(std::min(first, int(gamelist.size()) - 1));
}

void NewShelf::Update() {
    if (unfolding || gamelist.empty()) return;
    if (Input::WasReleased(Key::Right) && currentNum < int(gamelist.size()) - 1) SelectGame(currentNum + 1);
    if (Input::WasReleased(Key::Left) && currentNum > 0) SelectGame(currentNum - 1);
    // Checked again, because a key may have started a change just above.
    if (unfolding || !Input::WasReleased(Input::MouseButton::Left) || !Camera::Main()) return;
    const auto hit =
        Space::Cast(Camera::Main()->ScreenToRay(Input::PointerPosition()), 100, Layers::All, true);
    // A click that hits nothing, or something that is no box, ends up at `end` and is ignored.
    const auto picked = hit ? std::ranges::find(gamelist, hit->object) : gamelist.end();
    if (picked != gamelist.end()) SelectGame(int(picked - gamelist.begin()));
}

// ---- Changing the game: the old one goes back, the shelf slides, the new one comes out

void NewShelf::SelectGame(int num) {
    unfolding = true;
    // Kept apart from currentNum, because the old box still has to fold before MoveShelf makes the
    // new number current.
    wantedNum = num;
    // At the first selection no box is out, so there is nothing to fold.
    currentObj ? FoldCurrentGame() : MoveShelf();
}

// Calls `move` in each frame, with values that go from `from` to `to`.
static void Glide(Component& owner, float from, float to, float seconds, Ease ease,
                  std::function<void(float)> move, std::function<void()> done) {
    owner.GetTweens().Start(
        seconds, ease, [from, to, move = std::move(move)](float part) { move(from + (to - from) * part); },
        std::move(done));
}

void NewShelf::FoldCurrentGame() {
    Glide(
        *this, 1, 0, foldTime, Ease::InBack, [this](float out) { updateTweenOut(out); },
        [this] { MoveShelf(); });
}

void NewShelf::MoveShelf() {
    const int old = std::exchange(currentNum, wantedNum);
    currentObj = gamelist.at(std::size_t(currentNum));
    // Remembered while the box still stands in its row, since updateTweenOut places it relative to
    // this.
    originalPos = currentObj->GetLocalPosition();
    // Picking the game that is already out folds and unfolds it without moving the shelf.
    if (old == currentNum) return completeShelfPos();
    const float from = parent->GetLocalPosition().x;
    // The shelf moves against the selection: from game 17 to 19 it goes by -2 * dist, which brings
    // the new box to where the old one was.
    Glide(
        *this, from, from + dist * float(old - currentNum), displaceTime, Ease::InCubic,
        [this](float x) { updateShelfPos(x); }, [this] { completeShelfPos(); });
}

void NewShelf::completeShelfPos() {
    Glide(
        *this, 0, 1, unfoldTime, Ease::InBack, [this](float out) { updateTweenOut(out); },
        [this] { unfoldComplete(); });
}

void NewShelf::updateShelfPos(float x) {
    const vec3 place = parent->GetLocalPosition();
    parent->SetLocalPosition({x, place.y, place.z});
}

void NewShelf::updateTweenOut(float amount) {
    constexpr float turnsFrom = .2f;
    // The box first slides out and begins to turn at .2. At .6 it has turned 45 degrees, at 1 the
    // full 90. Values below 0, which an InBack ease passes through, do not turn it.
    const float turn = amount <= turnsFrom ? 0 : (amount - turnsFrom) / (1 - turnsFrom) * 90;
    currentObj->SetLocalPosition(originalPos + vec3(0, 0, -amount));
    currentObj->SetLocalDegrees({-90, turn, -90});
}
