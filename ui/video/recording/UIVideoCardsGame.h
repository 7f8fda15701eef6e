// A video is recorded clip by clip: each clip has a situation, and the player answers it with a card.
#pragma once
#include <array>
#include <cstdint>
#include <memory>
#include <vector>

#include "data/Link.h"
#include "platform/core/Ref.h"
#include "simulation/video/cards/CardsDAO.h"
#include "ui/framework/UIGenericScreen.h"

class ClipData;
class ClipMaker;
class UICardBox;
class UISituationBox;
class VideoMaker;

class UIVideoCardsGame : public UIGenericScreen {
public:
    using CardSection = CardsDAO::CardSection;

    // ---- The hand
    void dealNewCards();
    void LoadNewCard(CardSection section, bool fromFriend, int position);
    void CheckCards();  // a turn begins
    void CardSelected(platform::Ref<UICardBox> cardBox);
    bool CardItemSelected(const DAO::Action_card& card);  // false: not enough energy
    bool EmptyCardItemSelected(const DAO::Action_card& card);
    void SelectEmptyCard();  // the time ran out: a bad clip
    void DisableCards();
    void ButtonNewHand();
    void CheckCardsCostVsEnergy();
    const std::vector<std::int64_t>& ListCurrentCards() const { return currentCardsIDs; }

    // ---- The row of situations
    void CreateSituation(int number);
    void LoadNewSituation(int offset);
    void ActivateSituation(int number);
    void DisableSituation(int number);
    void MoveToNextSituation();
    void SituationMoved();
    UISituationBox* getSituation(int number) const;
    CardSection getCurrentSection() const;
    CardSection getCurrentSection(int clip) const;

    // ---- Clips and scores
    std::shared_ptr<ClipData> CreateClip(const DAO::Action_card& card, bool isCardEmpty);
    void ProcessComplete();
    void IncrementSkillMultiplier();
    void updateScores(std::int64_t incr1, std::int64_t incr2);
    void fillBars(bool isFromCard);
    void UpdateEnergy();
    void PlaySong(VideoMaker& video);
    void ButtonNext();  // on to the editor

    std::shared_ptr<VideoMaker> videoMaker;
    int max_clips = 2, current_clip = 0, num_intro_clips = 0, num_end_clips = 0;
    std::array<std::int64_t, 4> scores{};  // script, acting, video, audio
    std::int64_t Energy_points = 0, Energy_start = 0;
    float time_left = 0;     // of the turn
    int new_hands_used = 0;  // at most 3

    // ---- Set by its template.
    platform::Ref<ClipMaker> clipBox;

    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void Update() override;
    void OnDisable() override;

private:
    std::vector<std::int64_t> currentCardsIDs, currentCardsIDs_used, situations_added;
};
