// The rules of recording a video by hand: what may be dealt and played, and what it does to the video.
#pragma once
#include <array>
#include <memory>

#include "simulation/video/cards/VideoCreator.h"
#include "ui/video/scores/VideoPoints.h"

class ClipData;

class CardsRecording : public VideoCreator {
public:
    static constexpr int cardsInHand = 4, mostNewHands = 3;
    struct DealtCard {
        const DAO::Action_card* card;
        bool isFromFriend;
    };

    explicit CardsRecording(VideoMaker& video);  // goes on after the clips that there are

    const DAO::Situation_card* DrawSituation(int clip);
    std::vector<DealtCard>
    Deal();                      // for the current clip; a new hand has other cards, as far as there are any
    bool HasOtherCards() const;  // than those in the hand
    bool CanPlay(const DAO::Action_card& card) const;
    bool MayDrawPlayable() const;  // with a new hand
    // Records the current clip. Without a card it is a bad one.
    std::shared_ptr<ClipData> Play(const DAO::Action_card* card,
                                   const std::array<CardsDAO::SituationModifier, 2>& modifiers);
    void AddPoints(std::int64_t skill, std::int64_t points);

    int Clips() const { return max_clips; }
    int CurrentClip() const { return current_clip; }
    bool IsOver() const { return current_clip >= max_clips; }
    std::int64_t Energy() const { return energy_points; }

    void TakeNewHand();
    int NewHands() const { return new_hands_; }
    int NewHandsOfClip() const { return new_hands_of_clip_; }

    VideoPoints scores;  // a preview: the editor's are those that count

private:
    void Spend(const DAO::Action_card& card);
    CardsDAO::Card Draw(const CardsDAO::Ids& dealt) const;  // a card that isn't among these
    CardsDAO::Card DrawFriends(const CardsDAO::Ids& dealt) const;

    void KeepNewHands() const;

    CardsDAO::Ids currentCardsIDs_used, situations_added, hand_;
    int new_hands_ = 0, new_hands_of_clip_ = 0;
};
