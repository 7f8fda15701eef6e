#include "ui/video/recording/CardsRecording.h"

#include <algorithm>

#include "data/tables/Action_card.h"
#include "data/tables/Player_dataQueries.h"
#include "data/tables/Situation_card.h"
#include "data/tables/Video.h"
#include "simulation/engine/Engine.h"
#include "simulation/video/cards/ClipData.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"

// The save holds how often the player has asked for new cards, so that leaving the game doesn't bring more.
static constexpr std::string_view handsKey = "recorded_new_hands",
                                  handsOfClipKey = "recorded_new_hands_of_clip";

CardsRecording::CardsRecording(VideoMaker& video) : VideoCreator(video) {
    if (DAO::SavedNumber(recordedVideo) == video.data->Id) {
        new_hands_ = int(DAO::SavedNumber(handsKey));
        new_hands_of_clip_ = int(DAO::SavedNumber(handsOfClipKey));
    }
    const DAO::Video& row = *video.data;
    scores = PointsOfEquipment(video, int(row.Cam_resolution), int(row.Mic_filter), int(row.Mic_recording),
                               int(row.Croma));
    for (const std::shared_ptr<ClipData>& clip : video.clips) {
        ++current_clip;
        if (!clip->card) continue;
        Spend(*clip->card);
        AddPoints(clip->card->Skill, clip->Skill_points);
        AddPoints(clip->card->Skill2, clip->Skill2_points);
    }
}

void CardsRecording::TakeNewHand() {
    ++new_hands_;
    ++new_hands_of_clip_;
    KeepNewHands();
}

void CardsRecording::KeepNewHands() const {
    DAO::SaveNumber(recordedVideo, videoMaker.data->Id);
    DAO::SaveNumber(handsKey, new_hands_);
    DAO::SaveNumber(handsOfClipKey, new_hands_of_clip_);
}

void CardsRecording::Spend(const DAO::Action_card& card) {
    currentCardsIDs_used.push_back(card.Id);
    energy_points -= card.Energy_cost;
}

const DAO::Situation_card* CardsRecording::DrawSituation(int clip) {
    const DAO::Situation_card* const situation = CardsDAO::ChooseSituationCard(
        videoMaker.videoType, videoMaker.getVidstarChannelLevel(), videoMaker.channelType,
        getCurrentSection(clip), videoMaker.getChannelSpecificFilter(), true, situations_added);
    if (situation) situations_added.push_back(situation->Id);
    return situation;
}

CardsDAO::Card CardsRecording::Draw(const CardsDAO::Ids& dealt) const {
    return CardsDAO::getRandomOwnedCard(getCurrentSection(), Engine::GetSavegame(), videoMaker.channelType,
                                        dealt, currentCardsIDs_used);
}
CardsDAO::Card CardsRecording::DrawFriends(const CardsDAO::Ids& dealt) const {
    if (!videoMaker.IsWithFriend()) return nullptr;
    return CardsDAO::getRandomFriendCard(
        getCurrentSection(), videoMaker.channelType,
        std::max(1, videoMaker.collaborator->getChannelLevel(videoMaker.channelType)), dealt,
        currentCardsIDs_used);
}
bool CardsRecording::HasOtherCards() const {
    return Draw(hand_) || DrawFriends(hand_);
}

std::vector<CardsRecording::DealtCard> CardsRecording::Deal() {
    std::vector<DealtCard> hand;
    CardsDAO::Ids dealt, dealtOrThrownAway = hand_;
    const auto take = [&](auto draw, bool isFromFriend) {
        CardsDAO::Card card = (this->*draw)(dealtOrThrownAway);
        if (!card) card = (this->*draw)(dealt);
        if (!card) return;
        hand.push_back({card, isFromFriend});
        dealt.push_back(card->Id);
        dealtOrThrownAway.push_back(card->Id);
    };
    for (int i = 0; i < cardsInHand; ++i) take(&CardsRecording::Draw, false);
    take(&CardsRecording::DrawFriends, true);
    hand_ = dealt;
    return hand;
}

bool CardsRecording::CanPlay(const DAO::Action_card& card) const {
    return !IsOver() && card.Energy_cost <= energy_points;
}

bool CardsRecording::MayDrawPlayable() const {
    for (const auto draw : {&CardsRecording::Draw, &CardsRecording::DrawFriends}) {
        CardsDAO::Ids seen;
        for (CardsDAO::Card card = (this->*draw)(seen); card; card = (this->*draw)(seen)) {
            if (CanPlay(*card)) return true;
            seen.push_back(card->Id);
        }
    }
    return false;
}

std::shared_ptr<ClipData> CardsRecording::Play(const DAO::Action_card* card,
                                               const std::array<CardsDAO::SituationModifier, 2>& modifiers) {
    if (card ? !CanPlay(*card) : IsOver()) return nullptr;
    const auto clip = std::make_shared<ClipData>(card, nullptr, 0, modifiers[0], modifiers[1]);
    clip->badClip = !card;
    videoMaker.addClip(clip);
    ++current_clip;
    hand_.clear();
    new_hands_of_clip_ = 0;
    KeepNewHands();
    if (!card) {
        AddTargets(DAO::Action_card());
        return clip;
    }
    Spend(*card);
    AddTargets(*card);
    AddPoints(card->Skill, card->Skill_points);
    AddPoints(card->Skill2, card->Skill2_points);
    return clip;
}

void CardsRecording::AddPoints(std::int64_t skill, std::int64_t points) {
    if (skill >= 1 && skill <= std::int64_t(scores.size())) scores[std::size_t(skill - 1)] += points;
}
