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
    void StartAnimation(PlayerStateManager& character) override;

    using ETalkSubject = ::ETalkSubject;
    void EnterStateRelation();
    bool IsSubjectBlackMarket() const;
    void EnterStateBlackMarkserSell();
    void EnterStateBlackMarkserSellActions();
    void EnterStateBlackMarkserSellMinigame();
    void EnterStateNPCEventStory();
    void prepareGift();
    std::shared_ptr<platform::Picture> GetSpriteRewardItemMarket() const;

protected:
    void OnAccepted() override;

private:
    bool OfferSomething();  // true if the talk was about nothing else
    void Reply(bool isDisliked);

    float talked_ = 0;  // seconds
};
