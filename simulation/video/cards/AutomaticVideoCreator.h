// Makes the whole edit of a video that nobody edits: all its work is done in the constructor.
#pragma once
#include <cstdint>
#include <memory>

#include "data/Link.h"
#include "simulation/video/cards/CardsDAO.h"

namespace DAO {
struct Action_card;
struct CardSection;
struct Cards;
struct Ids;
struct Situation_card;
}  // namespace DAO
class ClipData;
class VideoMaker;

class AutomaticVideoCreator {
public:
    using Clip = std::shared_ptr<ClipData>;
    explicit AutomaticVideoCreator(VideoMaker& video);

    CardsDAO::CardSection getCurrentSection(int n) const;
    CardsDAO::CardSection getCurrentSection() const;
    void LoadNewCard(CardsDAO::CardSection section, bool fromFriend, int position);
    bool CardItemSelected(const DAO::Action_card& card);
    Clip CreateClip(const DAO::Action_card& card);
    CardsDAO::Ids ListCurrentCards() const;
    static float addGamePerc(float value, std::int64_t percent);

private:
    VideoMaker& videoMaker;
    std::int64_t energy_points = 0;
    int max_clips = 0, current_clip = 0, num_intro_clips = 0, num_end_clips = 0;
    CardsDAO::Ids cards_used;
    CardsDAO::Cards cards_current;
    DAO::Link<const DAO::Situation_card> sitcard;
};
