// A commission for a video about a song, played on an instrument.
#pragma once
#include "simulation/stories/commissions/VideoCommission.h"

namespace DAO {
struct Instrument_data;
struct Music_song;
}  // namespace DAO

class StoryMakeVideoMusic : public VideoCommission {
public:
    StoryMakeVideoMusic() : VideoCommission(traits) {}
    static void CheckCreateNewEvent(StoryEvent trigger, float currentDay) {
        OfferWhenDue(traits, trigger, currentDay);
    }
    bool IsValidVideo(const VideoMaker& video) const override;
    bool IsOwned() const override;
    bool Allows(std::int64_t id) const override;
    std::string HowToGetWhatIsMissing() const override;
    float GetExternalRatio() const override;

    DAO::Link<DAO::Music_song> song;
    DAO::Link<const DAO::Instrument_data> instrument;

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
