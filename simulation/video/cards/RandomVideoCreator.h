// Fills a video with clips while a minigame is played.
#pragma once
#include <memory>

#include "simulation/video/cards/VideoCreator.h"

namespace platform {
class Picture;
}  // namespace platform
class ClipData;

class RandomVideoCreator : public VideoCreator {
public:
    using Clip = std::shared_ptr<ClipData>;
    using Picture = std::shared_ptr<platform::Picture>;
    explicit RandomVideoCreator(VideoMaker& video);
    // Begins the recording, too: from now on it is the video that the player is making.
    static std::shared_ptr<RandomVideoCreator> Record(const std::shared_ptr<VideoMaker>& video);

    // Each gives the new clip, or none.
    Clip addNewRandomClipCocina(int combo, Picture texture);
    Clip addNewRandomClipMusic(float score);  // 0 to 1
    Clip AddNewRandomClipModa(int score, Picture texture);
    Clip addNewWrongClip(Picture texture);

    CardsDAO::Card LoadNewCard(CardsDAO::CardSection section);
    Clip CreateClip(const DAO::Action_card* card, int combo, Picture texture);

private:
    float score_clips_interval, score_last_clip = 0;
    CardsDAO::Ids alreadyUsedCards;
};
