// A commission for a video about an outfit, in front of a backdrop.
#pragma once
#include "simulation/stories/commissions/VideoCommission.h"

namespace DAO {
struct Moda_set;
struct Moda_shop_data;
}  // namespace DAO
class VideoMakerModa;

class StoryMakeVideoModaSet : public VideoCommission {
public:
    static void CheckCreateNewEvent(StoryEvent trigger, float currentDay);  // offers one if it is time
    bool IsValidVideo(const VideoMaker& video) const override;
    void LoadStory(DAO::Story& row) override;
    float GetExternalRatio() const override;
    bool CheckVideoModa(const VideoMakerModa& video);  // true: the commission is done

    DAO::Link<DAO::Moda_set> modaSet;
    DAO::Link<const DAO::Moda_shop_data> atrezzo;

private:
    static float nextStory;  // day of the next attempt; 0 or less: not planned
};
