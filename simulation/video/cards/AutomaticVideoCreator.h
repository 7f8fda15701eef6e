// Makes the whole edit of a video that nobody edits: all its work is done in the constructor.
#pragma once
#include <memory>

#include "simulation/video/cards/VideoCreator.h"

class ClipData;

class AutomaticVideoCreator : public VideoCreator {
public:
    using Clip = std::shared_ptr<ClipData>;
    explicit AutomaticVideoCreator(VideoMaker& video);

    void LoadNewCard(CardsDAO::CardSection section, bool fromFriend);
    bool CardItemSelected(const DAO::Action_card& card);
    Clip CreateClip(const DAO::Action_card& card);
    CardsDAO::Ids ListCurrentCards() const;

private:
    void AddClips();
    bool AddClip();  // false when no card can be paid
    void KeepWeakestClips();
    void OrderClips();
    void FinishEdit();
    std::int64_t ScoreOf(const DAO::Action_card& card) const;

    CardsDAO::Ids cards_used, situationsUsed_;
    CardsDAO::Cards cards_current;
    DAO::Link<const DAO::Situation_card> sitcard;
};
