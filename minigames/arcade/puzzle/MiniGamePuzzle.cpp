#include "minigames/arcade/puzzle/MiniGamePuzzle.h"

#include "minigames/arcade/puzzle/MiniGamePuzzleBoard.h"
#include "platform/core/Unbuilt.h"
#include "platform/render/SpriteRenderer.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(MiniGamePuzzle, MiniGameAbstract, timeAdd, powerup_every_round, isTest, levelTest, board,
               colors, trBGBlack, rendererBG, labelTimeLeft, labelScore, labelTimeAdd, goPressToStart,
               goLevelComplete, goInstructions, colorBGWaiting, colorBGInGame)

void MiniGamePuzzle::OnEnable() {
    UNBUILT;
}
void MiniGamePuzzle::Start() {
    UNBUILT;
}
void MiniGamePuzzle::OnDisable() {
    UNBUILT;
}
void MiniGamePuzzle::Update() {
    UNBUILT;
}
void MiniGamePuzzle::Init(int, GameEndedDelegate) {
    UNBUILT;
}
void MiniGamePuzzle::StartMiniGame(int) {
    UNBUILT;
}
void MiniGamePuzzle::NewPuzzle(int, int) {
    UNBUILT;
}
void MiniGamePuzzle::CompletedLevel() {
    UNBUILT;
}
void MiniGamePuzzle::OnCompleteLevelDoNext() {
    UNBUILT;
}
void MiniGamePuzzle::CheckNearestGoodCell(MiniGamePuzzleCell&) {
    UNBUILT;
}
void MiniGamePuzzle::AdvanceCell(MiniGamePuzzleCell&) {
    UNBUILT;
}
void MiniGamePuzzle::AddTimeClock() {
    UNBUILT;
}
