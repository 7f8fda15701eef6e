// Fills a video with clips while a minigame is played.
#pragma once
#include <cstdint>
#include <memory>

#include "simulation/video/cards/CardsDAO.h"

namespace platform {
class Picture;
}  // namespace platform
namespace DAO {
struct Action_card;
struct Card;
struct CardSection;
struct Ids;
}  // namespace DAO
class ClipData;
class VideoMaker;

class RandomVideoCreator {
public:
    using Clip = std::shared_ptr<ClipData>;
    using Picture = std::shared_ptr<platform::Picture>;
    explicit RandomVideoCreator(VideoMaker& video);

    // Each gives the new clip, or none.
    Clip addNewRandomClipCocina(int combo, Picture texture);
    Clip addNewRandomClipMusic(float score);  // 0 to 1
    Clip AddNewRandomClipModa(int score, Picture texture);
    Clip addNewWrongClip(Picture texture);

    CardsDAO::CardSection getCurrentSection(int n) const;
    CardsDAO::Card LoadNewCard(CardsDAO::CardSection section, bool fromFriend);
    Clip CreateClip(const DAO::Action_card* card, int combo, Picture texture);
    static float addGamePerc(float value, std::int64_t percent);

private:
    VideoMaker& videoMaker;
    std::int64_t Energy_points = 0;
    int max_clips = 0, current_clip = 0, num_intro_clips = 0, num_end_clips = 0;
    float score_clips_interval = 0, score_last_clip = 0;
    CardsDAO::Ids alreadyUsedCards;
};
