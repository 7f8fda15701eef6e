// The network sends the player to a restaurant as guest chef.
#pragma once
#include "simulation/stories/offers/HostedOffer.h"

namespace DAO {
struct Cocina_desafio_data;
}  // namespace DAO

class StoryEventDesafioCocina : public HostedOffer {
public:
    static void CheckCreateNewEvent(StoryEvent trigger, float currentDay);
    void CreateStory(const DAO::Story_data& storyType, float duration, VidstarController* forcedVidstar,
                     bool cheatMode) override;
    void AcceptStory() override;
    static float DayIfAcceptedNow();
    std::string GetBrief() const override;
    std::string GetAgendaTitle() const override;

private:
    Words Invitation() const override;
    DAO::Link<DAO::Cocina_desafio_data> Night() const;
    std::int64_t HostId() const override;
    bool OnAttended() override;
};
