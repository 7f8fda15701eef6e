// A commission for a video about a recipe, cooked with a tool.
#pragma once
#include "simulation/stories/commissions/VideoCommission.h"

namespace DAO {
struct Cocina_receta;
struct Cocina_utensilio_data;
}  // namespace DAO
class VideoMakerCocina;

class StoryMakeVideoCocina : public VideoCommission {
public:
    static void CheckCreateNewEvent(StoryEvent trigger, float currentDay);  // offers one if it is time
    bool IsValidVideo(const VideoMaker& video) const override;
    void LoadStory(DAO::Story& row) override;
    float GetExternalRatio() const override;
    bool CheckVideoCocina(const VideoMakerCocina& video);  // true: the commission is done

    DAO::Link<DAO::Cocina_receta> receta;
    DAO::Link<const DAO::Cocina_utensilio_data> utensilio;

private:
    static float nextStory;  // day of the next attempt; 0 or less: not planned
};
