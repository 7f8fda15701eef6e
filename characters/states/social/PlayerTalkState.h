// Talks about a subject: with friends, sellers, stars, and those who bring a commission. What they have to
// offer beside words: TalkOffers.h, Seller.h.
#pragma once
#include "characters/machine/ETalkSubject.h"
#include "characters/states/social/BasePlayerInteractionState.h"

class PlayerTalkState : public BasePlayerInteractionState {
public:
    using ETalkSubject = ::ETalkSubject;

    explicit PlayerTalkState(PlayerStateManager& manager);

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
    void IncreaseRelation() override;
    void StartAnimation(PlayerStateManager& character) override;

    void EnterStateRelation();
    bool IsSubjectBlackMarket() const;

protected:
    void OnAccepted() override;
    void OnBegun() override;

private:
    bool IsDisliked() const;
    void Reply();
    void TalkOn();

    float talked_ = 0, left_ = 0;  // seconds; nothing is left before it has begun
};
