#include "minigames/arcade/invaders/MiniGameInvaders.h"

#include <algorithm>
#include <numeric>

#include "minigames/arcade/ArcadePanel.h"
#include "minigames/arcade/invaders/MiniGameInvadersEnemy.h"
#include "minigames/arcade/invaders/MiniGameInvadersPlayer.h"
#include "platform/core/Random.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/space/Body2D.h"

using namespace platform;

COMPONENT_FROM(MiniGameInvaders, MiniGameAbstract, player, prefabEnemy1, prefabEnemy2, prefabEnemy3,
               prefabEnemy4, prefabPower1, prefabPower2, prefabExplosion, pu1, pu2)

// The squads, from easy to hard, as rows of enemies. Each number is a kind of enemy, from 1 to 3.
const std::array<MiniGameInvaders::Squad, 15> MiniGameInvaders::squads{
    Squad{{1, 1, 1}, {1, 1, 1}},
    Squad{{1, 2, 1}, {1, 1, 1}},
    Squad{{1, 2, 1}, {2, 1, 2}},
    Squad{{1, 1, 1, 1}, {1, 1, 1, 1}, {1, 1, 1, 1}},
    Squad{{1, 1, 1, 1}, {1, 2, 2, 1}, {1, 1, 1, 1}},
    Squad{{2, 3, 2}, {1, 1, 1}},
    Squad{{2, 1, 2}, {2, 1, 2}},
    Squad{{3, 1, 1, 3}, {2, 1, 1, 2}, {1, 1, 1, 1}},
    Squad{{3, 2, 3}, {1, 3, 1}},
    Squad{{1, 3, 3, 1}, {1, 2, 1, 2}, {2, 1, 2, 1}},
    Squad{{3, 2, 3}, {2, 2, 2}},
    Squad{{2, 3, 2}, {3, 2, 3}},
    Squad{{3, 3, 3, 3}, {2, 2, 2, 2}, {1, 1, 1, 1}},
    Squad{{3, 3, 3}, {3, 3, 3}},
    Squad{{3, 2, 2, 3}, {2, 2, 2, 2}, {3, 2, 2, 3}}};

static constexpr float topRow = 2.3f, specialsLeaveAt = 4;
static constexpr int specialSquad = -1;

// ---- The course of a game

void MiniGameInvaders::Init(int level, GameEndedDelegate OnGameEnded) {
    MiniGameAbstract::Init(level, std::move(OnGameEnded));
    lifes = MAX_LIFES;
    end = false;
    for (const Node& sign : {pu1, pu2}) Show(sign, false);
    player->GetObject().SetActive(false);
}

void MiniGameInvaders::CountDownEnd() {
    MiniGameAbstract::CountDownEnd();
    GenerateSquads();
    player->StartGame();
}

void MiniGameInvaders::AddPoints(float pts) {
    MiniGameAbstract::AddPoints(pts);
    partial_score += pts;
}

// Returns true when the time `next` has come, and then sets `next` to a random later time. The first call
// only sets the time, and returns false.
static bool IsDue(double& next, float soonest, float latest) {
    if (Time::Now() <= next) return false;
    return std::exchange(next, Time::Now() + Random::Shared().Range(soonest, latest)) != 0;
}

void MiniGameInvaders::GameUpdate() {
    UpdateEnemies();
    if (IsDue(nextPowerUp, 2, 5)) ThrowPowerUp();
    if (IsDue(nextSpecial, 6, 12)) NewSpecial();
    if (lifes < 1) GameOver();
}

void MiniGameInvaders::GameOver() {
    end = true;
    for (const auto& enemy : enemies) enemy->Stop();
    lastRating = float(GetPartialScore());
    EndRound();
}

void MiniGameInvaders::ShowFigures() {
    MiniGameAbstract::ShowFigures();
    panel->ShowLifes(lifes);
}

// ---- Waves

void MiniGameInvaders::TurnAtTheEdge(int squad) {
    float leftmost = 0, rightmost = 0;
    for (const auto& enemy : enemies)
        if (enemy->squad == squad) {
            leftmost = std::min(leftmost, enemy->GetObject().GetLocalPosition().x);
            rightmost = std::max(rightmost, enemy->GetObject().GetLocalPosition().x);
        }
    if (leftmost >= MIN_POS && rightmost <= MAX_POS) return;
    for (const auto& enemy : enemies)
        if (enemy->squad == squad) enemy->SetDir(leftmost < MIN_POS);
}

void MiniGameInvaders::UpdateEnemies() {
    for (int squad = 0; squad <= actualRound; ++squad) TurnAtTheEdge(squad);
    std::erase_if(enemies, [](const auto& enemy) {
        const bool isGone = enemy->squad == specialSquad &&
                            std::abs(enemy->GetObject().GetLocalPosition().x) > specialsLeaveAt;
        if (isGone) enemy->GetObject().Destroy();
        return isGone;
    });
    if (std::ranges::any_of(
            enemies, [](const auto& enemy) { return enemy->GetObject().GetLocalPosition().y < MIN_POS_Y; }))
        RestartWave();
    const bool isWon =
        std::ranges::all_of(enemies, [](const auto& enemy) { return enemy->squad == specialSquad; });
    if (!isWon || restarting) return;
    ++wave;
    timeLeft += PLUS_TIME;
    panel->ShowPlusTime(int(PLUS_TIME));
    lastRating = float(GetPartialScore());
    GenerateSquads();
}

int MiniGameInvaders::DrawSquad() {
    const auto [first, behind] = GetDifficultyRange();
    std::vector<int> fresh(std::size_t(behind - first));
    std::iota(fresh.begin(), fresh.end(), first);
    const auto wasUsed = [this](int squad) { return std::ranges::count(useds, squad) != 0; };
    if (std::ranges::all_of(fresh, wasUsed)) useds.clear();
    std::erase_if(fresh, wasUsed);
    return useds.emplace_back(fresh[Random::Shared().Index(fresh.size())]);
}

MiniGameInvadersEnemy& MiniGameInvaders::AddEnemy(const std::string& prefab, bool right, vec2 place,
                                                  int squad) {
    auto& enemy = Spawn(prefab, vec3(place, 0)).NeedComponent<MiniGameInvadersEnemy>();
    enemy.Init(right, place.x, place.y, wave, squad);
    enemies.push_back(&enemy);
    return enemy;
}

void MiniGameInvaders::GenerateSquads() {
    UpdateDificulty();
    max_score = partial_score = 0;
    float y = topRow;
    for (int squad = 0; squad < std::max(actualRound, 1); ++squad) {
        const bool right = Random::Shared().Range(0, 2) == 1;
        const auto left = float(Random::Shared().Range(-3, 3));
        for (const std::vector<int>& row : squads[std::size_t(DrawSquad())]) {
            for (std::size_t cell = 0; cell < row.size(); ++cell) {
                const std::string& prefab = row[cell] == 1   ? prefabEnemy1
                                            : row[cell] == 2 ? prefabEnemy2
                                                             : prefabEnemy3;
                max_score +=
                    AddEnemy(prefab, right, {left + DISTANCE_ENEMIES * float(cell), y}, squad).GetValue();
            }
            y -= DISTANCE_ENEMIES;
        }
    }
    restarting = false;
}

void MiniGameInvaders::RestartWave() {
    restarting = true;
    const int rating = GetPartialScore();
    --lifes;
    lastRating = float(rating);
    for (const Node& sign : {pu1, pu2}) Show(sign, false);
    if (lifes < 1) return;
    for (const auto& thing : GetObject().GetChildren())
        if (thing->tag == "enemyFire" || thing->tag == "playerFire" || thing->tag == "powerUp")
            thing->Destroy();
    for (const auto& enemy : enemies) enemy->GetObject().Destroy();
    enemies.clear();
    GenerateSquads();
}

// ---- Difficulty

int MiniGameInvaders::GetPartialScore() const {
    const float share = max_score > 0 ? partial_score / max_score : 0;
    const float wounded = lifes == 1 ? .9f : lifes == 2 ? .95f : 1;
    return int(std::clamp(share * wounded, 0.f, 1.f) * 100);
}

void MiniGameInvaders::UpdateDificulty() {
    if (lastRating > 75)
        curDifficult += 2;
    else if (lastRating > 66)
        ++curDifficult;
    else if (lastRating < 40)
        --curDifficult;
    curDifficult = std::clamp(curDifficult, 0, 4);
}

std::array<int, 2> MiniGameInvaders::GetDifficultyRange() const {
    constexpr std::array<std::array<int, 2>, 5> ranges{{{0, 5}, {0, 10}, {5, 10}, {5, 15}, {10, 15}}};
    return ranges.at(std::size_t(curDifficult));
}

// ---- Power-ups, special enemies and hits

void MiniGameInvaders::ThrowPowerUp() {
    const bool isSecond = Random::Shared().Range(0, 2) == 1;
    SceneObject& help =
        Spawn(isSecond ? prefabPower2 : prefabPower1, {Random::Shared().Range(MIN_POS, MAX_POS), topRow, 0});
    help.NeedComponent<Body2D>().SetVelocity({0, -VEL_POWER});
    max_score += MiniGameInvadersPlayer::PowerUpPoints;
}

void MiniGameInvaders::NewSpecial() {
    const float y = Random::Shared().Range(.5f, 2.5f);
    const bool right = Random::Shared().Range(0, 2) == 0;
    AddEnemy(prefabEnemy4, right, {right ? -specialsLeaveAt : specialsLeaveAt, y}, specialSquad);
    max_score += 150;
}

void MiniGameInvaders::KillEnemy(MiniGameInvadersEnemy& enemy) {
    PlaySound("enemy_explosion");
    std::erase(enemies, &enemy);
    AddPoints(enemy.GetValue());
    Spawn(prefabExplosion, enemy.GetObject().GetLocalPosition()).Destroy(.2f);
    enemy.GetObject().Destroy();
}
