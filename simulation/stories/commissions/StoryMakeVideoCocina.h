// A commission for a video about a recipe, cooked with a tool.
#pragma once
#include "simulation/stories/commissions/VideoCommission.h"

namespace DAO {
struct Cocina_receta;
struct Cocina_utensilio_data;
}  // namespace DAO

class StoryMakeVideoCocina : public VideoCommission {
public:
    StoryMakeVideoCocina() : VideoCommission(traits) {}
    static void CheckCreateNewEvent(StoryEvent trigger, float currentDay) {
        OfferWhenDue(traits, trigger, currentDay);
    }
    bool IsValidVideo(const VideoMaker& video) const override;
    bool IsOwned() const override;
    bool Allows(std::int64_t id) const override;
    std::string HowToGetWhatIsMissing() const override;
    float GetExternalRatio() const override;

    DAO::Link<DAO::Cocina_receta> receta;
    DAO::Link<const DAO::Cocina_utensilio_data> utensilio;

private:
    static const Traits traits;
    bool ChooseSubject(const DAO::Story_data& design, bool forNetwork) override;
    bool FindSubject() override;
    std::int64_t Company() const override;
    void Lend(float arrival) override;
    void TakeBack() override;
    LocaleManager::Labels SubjectLabels() const override;
    std::string OfferKey(bool isOwned) const override;
    std::string_view FriendTitleKey() const override { return "narrativa_encargo_1_title_cocina"; }
};
