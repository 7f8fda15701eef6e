// Talks about a subject: with friends, sellers, stars, and those who bring a commission.
#pragma once
#include <memory>

#include "characters/machine/ETalkSubject.h"
#include "characters/states/social/BasePlayerInteractionState.h"
#include "platform/render/Picture.h"

class PlayerTalkState : public BasePlayerInteractionState {
public:
    explicit PlayerTalkState(PlayerStateManager& manager);

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
    void IncreaseRelation() override;

    using ETalkSubject = ::ETalkSubject;
    void EnterStateRelation();
    bool IsSubjectBlackMarket() const;
    void EnterStateBlackMarkserSell();
    void EnterStateBlackMarkserSellActions();
    void EnterStateBlackMarkserSellMinigame();
    void EnterStateNPCEventStory();
    void prepareGift();
    std::shared_ptr<platform::Picture> GetSpriteRewardItemMarket() const;
};
