#include "ui/video/recording/UIVideoCardsGame.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "simulation/video/cards/ClipData.h"
#include "simulation/video/makers/VideoMaker.h"
#include "ui/video/cards/UICardBox.h"
#include "ui/video/editor/ClipMaker.h"

COMPONENT_FROM(UIVideoCardsGame, UIGenericScreen, clipBox)

void UIVideoCardsGame::dealNewCards() {
    UNBUILT;
}
void UIVideoCardsGame::LoadNewCard(CardSection section, bool fromFriend, int position) {
    UNBUILT;
}
void UIVideoCardsGame::CheckCards() {
    UNBUILT;
}
void UIVideoCardsGame::CardSelected(platform::Ref<UICardBox> cardBox) {
    UNBUILT;
}
bool UIVideoCardsGame::CardItemSelected(const DAO::Action_card& card) {
    return UNBUILT;
}
bool UIVideoCardsGame::EmptyCardItemSelected(const DAO::Action_card& card) {
    return UNBUILT;
}
void UIVideoCardsGame::SelectEmptyCard() {
    UNBUILT;
}
void UIVideoCardsGame::DisableCards() {
    UNBUILT;
}
void UIVideoCardsGame::ButtonNewHand() {
    UNBUILT;
}
void UIVideoCardsGame::CheckCardsCostVsEnergy() {
    UNBUILT;
}
void UIVideoCardsGame::CreateSituation(int number) {
    UNBUILT;
}
void UIVideoCardsGame::LoadNewSituation(int offset) {
    UNBUILT;
}
void UIVideoCardsGame::ActivateSituation(int number) {
    UNBUILT;
}
void UIVideoCardsGame::DisableSituation(int number) {
    UNBUILT;
}
void UIVideoCardsGame::MoveToNextSituation() {
    UNBUILT;
}
void UIVideoCardsGame::SituationMoved() {
    UNBUILT;
}
UISituationBox* UIVideoCardsGame::getSituation(int number) const {
    return UNBUILT;
}
UIVideoCardsGame::CardSection UIVideoCardsGame::getCurrentSection() const {
    return UNBUILT;
}
UIVideoCardsGame::CardSection UIVideoCardsGame::getCurrentSection(int clip) const {
    return UNBUILT;
}
std::shared_ptr<ClipData> UIVideoCardsGame::CreateClip(const DAO::Action_card& card, bool isCardEmpty) {
    return UNBUILT;
}
void UIVideoCardsGame::ProcessComplete() {
    UNBUILT;
}
void UIVideoCardsGame::IncrementSkillMultiplier() {
    UNBUILT;
}
void UIVideoCardsGame::updateScores(std::int64_t incr1, std::int64_t incr2) {
    UNBUILT;
}
void UIVideoCardsGame::fillBars(bool isFromCard) {
    UNBUILT;
}
void UIVideoCardsGame::UpdateEnergy() {
    UNBUILT;
}
void UIVideoCardsGame::PlaySong(VideoMaker& video) {
    UNBUILT;
}
void UIVideoCardsGame::ButtonNext() {
    UNBUILT;
}
void UIVideoCardsGame::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIVideoCardsGame::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIVideoCardsGame::FillData() {
    UNBUILT;
}
void UIVideoCardsGame::Update() {
    UNBUILT;
}
void UIVideoCardsGame::OnDisable() {
    UNBUILT;
}
