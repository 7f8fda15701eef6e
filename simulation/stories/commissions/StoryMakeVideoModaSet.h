// A commission for a video about an outfit, in front of a backdrop.
#pragma once
#include "simulation/stories/commissions/VideoCommission.h"

namespace DAO {
struct Moda_set;
struct Moda_shop_data;
}  // namespace DAO

class StoryMakeVideoModaSet : public VideoCommission {
public:
    StoryMakeVideoModaSet() : VideoCommission(traits) {}
    static void CheckCreateNewEvent(StoryEvent trigger, float currentDay) {
        OfferWhenDue(traits, trigger, currentDay);
    }
    bool IsValidVideo(const VideoMaker& video) const override;
    bool IsOwned() const override;
    float GetExternalRatio() const override;
    std::string HowToGetWhatIsMissing() const override;

    DAO::Link<DAO::Moda_set> modaSet;
    DAO::Link<const DAO::Moda_shop_data> atrezzo;

private:
    static const Traits traits;
    bool ChooseSubject(const DAO::Story_data& design, bool forNetwork) override;
    bool FindSubject() override;
    std::int64_t Company() const override;
    void Lend(float arrival) override;
    void TakeBack() override;
    LocaleManager::Labels SubjectLabels() const override;
    std::string OfferKey(bool isOwned) const override;
};
