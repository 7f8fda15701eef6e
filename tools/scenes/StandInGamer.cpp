#include "tools/scenes/StandInGamer.h"

#include <algorithm>
#include <map>
#include <numeric>

#include "data/OfThisGame.h"
#include "minigames/arcade/MiniGameController.h"
#include "minigames/arcade/flappy/FlappyPipe.h"
#include "minigames/arcade/flappy/FlappyPlayer.h"
#include "minigames/arcade/flappy/MiniGameFlappy.h"
#include "minigames/arcade/invaders/MiniGameInvaders.h"
#include "minigames/arcade/invaders/MiniGameInvadersEnemy.h"
#include "minigames/arcade/invaders/MiniGameInvadersPlayer.h"
#include "minigames/arcade/lunar/MiniGameLunar.h"
#include "minigames/arcade/lunar/MiniGameLunarBase.h"
#include "minigames/arcade/lunar/MiniGameLunarMap.h"
#include "minigames/arcade/lunar/MiniGameLunarModule.h"
#include "minigames/arcade/puzzle/MiniGamePuzzle.h"
#include "minigames/arcade/puzzle/MiniGamePuzzleBoard.h"
#include "minigames/arcade/puzzle/MiniGamePuzzleCell.h"
#include "platform/core/Time.h"
#include "platform/input/Input.h"
#include "platform/play/Hands.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/space/Body2D.h"

using namespace platform;

COMPONENT(StandInGamer)

static DAO::OfThisGame<bool> isHired;

void StandInGamer::Hire() {
    *isHired = true;
    static const Subscription follows = World::Get().sceneLoaded.Subscribe([](const std::string&) {
        if (*isHired) World::Get().Add(std::make_unique<SceneObject>("StandIn")).AddComponent<StandInGamer>();
    });
}

void StandInGamer::LateUpdate() {
    const Ref<MiniGameAbstract> game = MiniGameController::currentMiniGame;
    if (!game || !game->HasStarted() || game->countDownState) {
        for (const Key key : std::set(held_)) Hold(key, false);
        if (std::exchange(isDrawing_, false)) Hands::Release();
        return cables_.clear();
    }
    if (auto* const invaders = dynamic_cast<MiniGameInvaders*>(game.Get())) Play(*invaders);
    if (auto* const lunar = dynamic_cast<MiniGameLunar*>(game.Get())) Play(*lunar);
    if (auto* const flappy = dynamic_cast<MiniGameFlappy*>(game.Get())) Play(*flappy);
    if (auto* const puzzle = dynamic_cast<MiniGamePuzzle*>(game.Get())) Play(*puzzle);
}

void StandInGamer::Hold(Key key, bool held) {
    if (held == held_.contains(key)) return;
    Input::FeedKey(key, held);
    if (held)
        held_.insert(key);
    else
        held_.erase(key);
}
void StandInGamer::Steer(float across) {
    Hold(Key::Left, across < 0);
    Hold(Key::Right, across > 0);
}

static vec2 PlaceOf(const Component& thing) {
    return vec2(thing.GetObject().GetLocalPosition());
}

// ---- Flying cups: goes to where a shot hits a low cup that is near, and avoids what falls

void StandInGamer::Play(MiniGameInvaders& game) {
    const vec2 me = PlaceOf(*game.player);
    Hold(Key::Space, true);
    for (const auto& thing : game.GetObject().GetChildren()) {
        if (thing->tag != "enemyFire") continue;
        const vec2 away = vec2(thing->GetLocalPosition()) - me;
        if (away.y < 1.6f && away.y > -.4f && std::abs(away.x) < .6f)
            return Steer(std::abs(me.x) > 3 ? -me.x : away.x < 0 ? 1.f : -1.f);
    }
    float best = 100, target = me.x;
    for (const auto& enemy : game.enemies) {
        const vec2 place = PlaceOf(*enemy), speed = enemy->GetObject().NeedComponent<Body2D>().GetVelocity();
        const float hitsAt =
            std::clamp(place.x + speed.x * (place.y - me.y) / MiniGameInvadersPlayer::FIRE_VEL, -3.4f, 3.4f);
        const float effort = std::abs(hitsAt - me.x) + .5f * place.y;
        if (effort < best) best = effort, target = hitsAt;
    }
    Steer(std::abs(target - me.x) < .08f ? 0 : target - me.x);
}

// ---- The lander: stays high over the stop with the most points until little fuel is left, then lands slowly

void StandInGamer::Play(MiniGameLunar& game) {
    constexpr float safeHeight = 1.4f, near = .15f, reserve = 45;
    const MiniGameLunarBase* best = nullptr;
    for (const auto* stop : game.currentMap->GetObject().FindComponents<MiniGameLunarBase>())
        if (std::abs(PlaceOf(*stop).x) < 4.6f && (!best || stop->multiplicator > best->multiplicator))
            best = stop;
    const vec2 way = PlaceOf(*best) - PlaceOf(*game.module),
               speed = game.module->GetObject().NeedComponent<Body2D>().GetVelocity();
    const float across = std::clamp(way.x, -1.3f, 1.3f) - speed.x;
    Steer(std::abs(across) < .1f ? 0 : across);
    const bool lands = std::abs(way.x) < near && game.fuel < reserve;
    const float height = PlaceOf(*game.module).y - (lands ? PlaceOf(*best).y + .3f : safeHeight);
    const float fall = lands ? std::clamp(height * .9f, .35f, 1.8f) : height * .8f;
    Hold(Key::Up, speed.y < -fall);
}

// ---- The goose: flaps whenever it is below the next gap

void StandInGamer::Play(MiniGameFlappy& game) {
    const vec2 goose = PlaceOf(*game.scenePlayer);
    float gap = 0, nearest = 100;
    for (const auto* pair : game.GetObject().FindComponents<FlappyPipe>(false))
        if (const vec2 place = PlaceOf(*pair); place.x > goose.x - .2f && place.x < nearest)
            nearest = place.x, gap = place.y;
    constexpr float beat = .15f;  // seconds until a flap has an effect
    const float rise = game.scenePlayer->GetObject().NeedComponent<Body2D>().GetVelocity().y;
    const bool flaps = Time::Now() > lastMove_ + beat && rise < .6f && goose.y < gap - .07f;
    if (flaps) lastMove_ = Time::Now();
    Hold(Key::Space, flaps);
}

// ---- Cables: connects each colour by the shortest way, in an order in which all fit

using Cables = std::vector<std::vector<ivec2>>;

static std::vector<ivec2> ShortestWay(const std::vector<std::vector<int>>& taken, int colour, ivec2 from) {
    const int size = int(taken.size());
    const auto key = [size](ivec2 cell) { return cell.x * size + cell.y; };
    std::map<int, ivec2> cameFrom{{key(from), from}};
    std::vector<ivec2> edge{from};
    for (std::size_t i = 0; i < edge.size(); ++i)
        for (const ivec2 step : {ivec2(0, 1), ivec2(1, 0), ivec2(0, -1), ivec2(-1, 0)}) {
            const ivec2 next = edge[i] + step;
            if (std::min(next.x, next.y) < 0 || std::max(next.x, next.y) >= size ||
                cameFrom.contains(key(next)))
                continue;
            const int there = taken[std::size_t(next.x)][std::size_t(next.y)];
            if (there != 0 && there != colour) continue;
            cameFrom[key(next)] = edge[i];
            edge.push_back(next);
            if (there != colour) continue;
            std::vector<ivec2> way{next};
            while (way.back() != from) way.push_back(cameFrom[key(way.back())]);
            return way;
        }
    return {};
}

static Cables Solve(const MiniGamePuzzle& game) {
    std::map<int, ivec2> ends;
    std::vector<std::vector<int>> empty(std::size_t(game.currenSize),
                                        std::vector<int>(std::size_t(game.currenSize)));
    for (const auto& column : game.board->cells)
        for (const auto& cell : column)
            if ((empty[std::size_t(cell->x)][std::size_t(cell->y)] = cell->startingValue))
                ends[cell->startingValue] = {cell->x, cell->y};
    std::vector<int> order(ends.size());
    std::iota(order.begin(), order.end(), 1);
    do {
        Cables cables;
        auto taken = empty;
        for (const int colour : order) {
            const std::vector<ivec2> way = ShortestWay(taken, colour, ends[colour]);
            if (way.empty()) break;
            for (const ivec2 cell : way) taken[std::size_t(cell.x)][std::size_t(cell.y)] = colour;
            cables.push_back(way);
        }
        if (cables.size() == order.size()) return cables;
    } while (std::ranges::next_permutation(order).found);
    return {};
}

void StandInGamer::Play(MiniGamePuzzle& game) {
    constexpr float perCell = .15f;  // seconds, as a quick player needs
    if (Time::Now() < lastMove_ + perCell) return;
    lastMove_ = Time::Now();
    if (cables_.empty()) cables_ = Solve(game);
    if (cables_.empty()) return;
    std::vector<ivec2>& cable = cables_.back();
    if (cable.empty()) {
        isDrawing_ = false;
        Hands::Release();
        return cables_.pop_back();
    }
    const auto& cell = game.board->cells[std::size_t(cable.back().x)][std::size_t(cable.back().y)];
    const Camera& eye = World::Get().Find("CameraMiniGames")->NeedComponent<Camera>();
    Hands::MoveTo(vec2(eye.WorldToScreen(cell->GetObject().GetPosition())));
    if (!std::exchange(isDrawing_, true)) Hands::Grab();
    cable.pop_back();
}
