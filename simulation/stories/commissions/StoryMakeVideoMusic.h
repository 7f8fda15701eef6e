// A commission for a video about a song, played on an instrument.
#pragma once
#include "simulation/stories/commissions/VideoCommission.h"

namespace DAO {
struct Music_song;
struct Instrument_data;
}  // namespace DAO
class VideoMakerMusic;

class StoryMakeVideoMusic : public VideoCommission {
public:
    static void CheckCreateNewEvent(StoryEvent trigger, float currentDay);  // offers one if it is time
    bool IsValidVideo(const VideoMaker& video) const override;
    void LoadStory(DAO::Story& row) override;
    float GetExternalRatio() const override;
    bool CheckVideoMusic(const VideoMakerMusic& video);  // true: the commission is done

    DAO::Link<DAO::Music_song> song;
    DAO::Link<const DAO::Instrument_data> instrument;

private:
    static float nextStory;  // day of the next attempt; 0 or less: not planned
};
