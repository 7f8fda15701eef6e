// What those who fill a video with clips by themselves share: how many clips there are, what belongs where,
// and how a card moves the video towards its audience.
#pragma once
#include <cstdint>
#include <string_view>

#include "simulation/video/cards/CardsDAO.h"

class VideoMaker;

class VideoCreator {
public:
    // The name of the saved number that says for which video the new hands of cards are counted.
    static constexpr std::string_view recordedVideo = "recorded_video";

    CardsDAO::CardSection getCurrentSection(int n) const;
    CardsDAO::CardSection getCurrentSection() const { return getCurrentSection(current_clip); }
    static float addGamePerc(float value, std::int64_t percent);  // 50 changes nothing

protected:
    explicit VideoCreator(VideoMaker& video);
    void AddTargets(const DAO::Action_card& card);

    VideoMaker& videoMaker;
    std::int64_t energy_points;  // what is left
    int max_clips, current_clip = 0, num_intro_clips, num_end_clips;
};
