// A commission for a video about a game.
#pragma once
#include <vector>

#include "simulation/stories/commissions/VideoCommission.h"

namespace DAO {
struct Gaming_game;
}  // namespace DAO

class StoryMakeVideoGaming : public VideoCommission {
public:
    StoryMakeVideoGaming() : VideoCommission(traits) {}
    static void CheckCreateNewEvent(StoryEvent trigger, float currentDay) {
        OfferWhenDue(traits, trigger, currentDay);
    }
    bool IsValidVideo(const VideoMaker& video) const override;
    bool IsOwned() const override;
    float GetExternalRatio() const override;
    static std::vector<DAO::Gaming_game*>
    GamesToAskFor();  // who knows the studios may get one before it is out

    DAO::Link<DAO::Gaming_game> game;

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
