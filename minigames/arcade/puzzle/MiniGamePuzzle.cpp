/*
 * Runs the cable puzzles one after another. NextPuzzle picks size and colours, NewPuzzle has the
 * board laid out, and GameUpdate then checks for completion, moves the frame and draws.
 * currentPointerCell is the head of the cable in hand, and null means that none is held: Draw
 * takes one up at a plug, and AdvanceCell moves the head on. CompletedLevel gives the points and
 * calls for the next puzzle two seconds later.
 */
#include "minigames/arcade/puzzle/MiniGamePuzzle.h"

#include <algorithm>
#include <cmath>

#include "minigames/arcade/ArcadePanel.h"
#include "minigames/arcade/puzzle/MiniGamePuzzleBoard.h"
#include "minigames/arcade/puzzle/MiniGamePuzzleCell.h"
#include "minigames/arcade/puzzle/MiniGamePuzzleData.h"
#include "platform/core/Random.h"
#include "platform/core/Time.h"
#include "platform/render/SpriteRenderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "services/utilities/Extensions.h"

using namespace platform;

COMPONENT_FROM(MiniGamePuzzle, MiniGameAbstract, timeAdd, powerup_every_round, board, colors, trBGBlack,
               frame, rendererBG, colorBGWaiting, colorBGInGame)

// ---- The course of a game

void MiniGamePuzzle::Init(int level, GameEndedDelegate OnGameEnded) {
    MiniGameAbstract::Init(level, std::move(OnGameEnded));
    lastNearestCell = nullptr;
    score = 0;
    rendererBG->colour = colorBGWaiting;
    Show(frame, false);
}

void MiniGamePuzzle::StartMiniGame(int level) {
    Level = std::clamp(level, 1, 3);
    panel->HideHelp();
    rendererBG->colour = colorBGInGame;
    NextPuzzle();
}

void MiniGamePuzzle::NextPuzzle() {
    // Level 1 gives 5 by 5 cells and at least 4 colours, level 3 gives 7 by 7 and at least 6.
    NewPuzzle(Level + 4, Level + 3 + Random::Shared().Range(0, 2));
    timeOfRound = 0;
    gameStarted = true;
}

void MiniGamePuzzle::NewPuzzle(int size, int numColors) {
    using Data = MiniGamePuzzleData;
    currenSize = size;
    currentNumColors = numColors;
    Extensions::Shuffle(colors);
    // There are two sets of layouts for each size: one with as many colours as the size, and one
    // that serves any other count. Sizes other than 5 and 6 get the layouts for 7, so callers must
    // keep to 5, 6 and 7.
    const bool isFull = numColors == size;
    const Data::Puzzles& layouts = size == 5   ? isFull ? Data::data5x5_5 : Data::data5x5_4
                                   : size == 6 ? isFull ? Data::data6x6_6 : Data::data6x6_5
                                   : isFull    ? Data::data7x7_7
                                               : Data::data7x7_6;
    // Dropped before InitBoard destroys the cells they refer to.
    lastNearestCell = currentPointerCell = nullptr;
    board->InitBoard(size, layouts[Random::Shared().Index(layouts.size())]);
    // With 4, the puzzles at actualRound 3, 7 and 11 get a clock. The test for zero must come
    // before the remainder, and the board must already have its new cells.
    if (actualRound > 0 && powerup_every_round > 0 && (actualRound + 1) % powerup_every_round == 0)
        board->SetTimeOneCellRandom();
    // Scale 1 belongs to 7 cells, so a grid of 5 gets about 0.71.
    trBGBlack->SetLocalScale(float(size) / 7);
    framed_ = {size / 2, size / 2};
}

void MiniGamePuzzle::CompletedLevel() {
    gameStarted = false;
    ++actualRound;
    PlaySound("solved");
    // Keeps the division below from blowing up when hardly any time was counted.
    if (timeOfRound < .0001f) timeOfRound = 1;
    // 5 by 5 cells with 4 colours in 10 seconds give 5 + 80 + 150 = 235, so speed matters little
    // except in the first seconds.
    const int points = int(50 / timeOfRound + 20 * float(currentNumColors) + 30 * float(currenSize));
    score += points;
    totalPoints = float(score);
    panel->Announce("minigame_puzzle_solved", std::to_string(points));
    CallLater(2, [this] { OnCompleteLevelDoNext(); });
}
void MiniGamePuzzle::OnCompleteLevelDoNext() {
    NextPuzzle();
}

void MiniGamePuzzle::AddTimeClock() {
    timeLeft += float(timeAdd);
    panel->ShowPlusTime(timeAdd);
    PlaySound("point");
}

void MiniGamePuzzle::ShowFigures() {
    panel->ShowTime(timeLeft, 1);
    panel->ShowScore(float(score), 4);
}

// ---- Drawing cables

void MiniGamePuzzle::GameUpdate() {
    timeOfRound += Time::Delta();
    // Tested before any input, so a finished puzzle takes no more drawing in this update.
    if (board->CheckComplete()) return CompletedLevel();
    MoveFrame();
    // Letting go drops the head but leaves the drawn cable on the board; drawing resumes from a
    // plug.
    if (hands.acts)
        Draw(GetPointedCell());
    else
        currentPointerCell = nullptr;
}

// Keys and gamepad move the `frame` that marks a cell.
void MiniGamePuzzle::MoveFrame() {
    // The stick is looked at second, so it wins when both are used in the same update.
    if (hands.pointer) usesFrame_ = false;
    if (hands.stick != vec2(0)) usesFrame_ = true;
    // The frame moves when the sign of the stick changes, not while it is held: going from 0 to 1
    // moves one cell, and the stick must come back before the next move in that direction.
    const vec2 push = glm::sign(hands.stick), before = std::exchange(lastStick_, push);
    const auto move = [&](int& place, int by) { place = std::clamp(place + by, 0, currenSize - 1); };
    if (push.x != before.x) move(framed_[0], int(push.x));
    // Rows count downwards, so pushing up lowers the row.
    if (push.y != before.y) move(framed_[1], -int(push.y));
    Show(frame, usesFrame_);
    // With usesFrame_ set, GetPointedCell returns a cell of the grid, and `move` keeps the indices
    // within it.
    if (usesFrame_) frame->SetPosition(GetPointedCell()->GetObject().GetPosition());
}

// While a cable is being drawn, a pointer beside the grid counts as pointing at the nearest cell.
Ref<MiniGamePuzzleCell> MiniGamePuzzle::GetPointedCell() {
    if (usesFrame_) return board->cells[std::size_t(framed_[0])][std::size_t(framed_[1])];
    const auto pointer = GetPointer();
    if (!pointer) return nullptr;
    // Cells are placed relative to the board, so the point must be too.
    const vec2 point = *pointer - vec2(board->GetObject().GetLocalPosition());
    return currentPointerCell ? board->GetCellNear(point) : board->GetCellAt(point);
}

void MiniGamePuzzle::Draw(Ref<MiniGamePuzzleCell> cell) {
    if (!cell || cell == currentPointerCell) return;
    if (!currentPointerCell) {
        if (!cell->IsStartingCell()) return;
        lastNearestCell = nullptr;
        // Read before the old cable of this colour is cleared, which includes this cell.
        currentColorPainting = cell->value;
        board->ClearCellsWithColor(currentColorPainting);
        currentPointerCell = cell;
        return PlaySound("plug");
    }
    // Free cells and those of the cable's own colour are entered directly. A foreign cell is
    // searched around once, until the pointer has moved to another foreign one.
    const bool isForeign = cell->value >= 1 && cell->value != currentColorPainting;
    if (!isForeign)
        AdvanceCell(*cell);
    else if (cell != lastNearestCell)
        CheckNearestGoodCell(*cell);
}

void MiniGamePuzzle::AdvanceCell(MiniGamePuzzleCell& cell) {
    // The cell itself decides whether the cable may enter; if it refuses, the head stays where it
    // was.
    if (!cell.OnPointerEnter(currentPointerCell, currentColorPainting)) return;
    currentPointerCell = &cell;
    if (board->IsColorConnected(currentColorPainting)) PlaySound("plug");
}

// When the pointer is on a cell of another colour, leads the cable to a free cell beside that cell.
void MiniGamePuzzle::CheckNearestGoodCell(MiniGamePuzzleCell& cell) {
    constexpr std::size_t longestWay = 2;
    Ref<MiniGamePuzzleCell> best;
    // One more than allowed, so that the comparison below turns down ways of 3 steps or more.
    std::size_t shortest = longestWay + 1;
    for (const auto& beside : cell.adjacentCells) {
        const bool isFree =
            beside->value == 0 || (beside->startingValue == currentColorPainting && !beside->filled);
        if (beside == currentPointerCell || !isFree) continue;
        const std::size_t way =
            MiniGamePuzzleAStar::FindPath(currentPointerCell, beside, board->cells, currentColorPainting)
                .size();
        // A length of 0 means no way was found. Among equal ways the first neighbour stays: with
        // the head left of a foreign cell, the cells above and below that one are both 2 steps
        // away.
        if (way < 1 || way >= shortest) continue;
        shortest = way;
        best = beside;
    }
    // Remembered even if nothing was found, or the search would run again on each update.
    lastNearestCell = &cell;
    if (best) AdvanceCell(*best);
}
