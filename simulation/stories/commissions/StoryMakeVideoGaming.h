// A commission for a video about a game.
#pragma once
#include "simulation/stories/commissions/VideoCommission.h"

namespace DAO {
struct Gaming_game;
struct Gaming_platform;
}  // namespace DAO
class VideoMakerGaming;

class StoryMakeVideoGaming : public VideoCommission {
public:
    static void CheckCreateNewEvent(StoryEvent trigger, float currentDay);  // offers one if it is time
    bool IsValidVideo(const VideoMaker& video) const override;
    void LoadStory(DAO::Story& row) override;
    float GetExternalRatio() const override;
    bool CheckVideoGaming(const VideoMakerGaming& video);  // true: the commission is done

    DAO::Link<DAO::Gaming_game> game;
    DAO::Link<const DAO::Gaming_platform> gamePlatform;

private:
    static float nextStory;  // day of the next attempt; 0 or less: not planned
};
