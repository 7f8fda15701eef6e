// A friend invites to the cinema or to the disco.
#pragma once
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/offers/EventOffer.h"

namespace DAO {
struct Friend_data;
}  // namespace DAO
class AI_Talk;

class StoryEventCinemaParty : public EventOffer {
public:
    static void CheckCreateNewEvent(StoryEvent trigger, float currentDay);
    static DAO::Link<const DAO::Story_data> NextEvent();  // plans the next one; none if there is none
    void CreateStory(const DAO::Story_data& storyType, float duration, VidstarController* forcedVidstar,
                     bool cheatMode) override;
    void LoadStory(DAO::Story& row) override;
    void StoryAcuation(PlayerStateManager& friendInScene);
    void ExecuteTalk();  // the friend asks

    EventDAO::EType type{};  // Cine or Disco
    platform::Ref<AI_Talk> ai;
    platform::Ref<VidstarController> yFriend;
    static DAO::Link<DAO::Friend_data> friend_;  // invited to ask; none while nobody is

private:
    static float dayNextStory;
    static DAO::Link<const DAO::Story_data> nextStory;
};
