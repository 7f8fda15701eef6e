// What comes out of a talk beside words: presents, things for sale, commissions. See PlayerTalkState.h.
#include "characters/machine/PlayerStateManager.h"
#include "characters/states/social/PlayerTalkState.h"
#include "platform/core/Unbuilt.h"

using enum ETalkSubject;

bool PlayerTalkState::OfferSomething() {
    const ETalkSubject subject = manager.talkSubject;
    if (subject == GamePresentation || subject == FreeSong || subject == FreeReceta) {
        if (targetPlayer->hasGamePresentation) prepareGift();
    } else if (IsSubjectBlackMarket() && targetPlayer->sellsStuff) {
        if (!targetPlayer->eventMinigameController.empty()) {
            EnterStateBlackMarkserSellMinigame();
        } else {
            EnterStateBlackMarkserSell();
            EnterStateBlackMarkserSellActions();
        }
    } else if (subject == NPCEventStory && targetPlayer->isStoryNPC) {
        EnterStateNPCEventStory();
        return true;
    }
    return false;
}

bool PlayerTalkState::IsSubjectBlackMarket() const {
    return manager.talkSubject == BlackMarket || manager.talkSubject == BlackMarketConsole ||
           manager.talkSubject == BlackMarketGame;
}
void PlayerTalkState::EnterStateBlackMarkserSell() {
    UNBUILT;
}
void PlayerTalkState::EnterStateBlackMarkserSellActions() {
    UNBUILT;
}
void PlayerTalkState::EnterStateBlackMarkserSellMinigame() {
    UNBUILT;
}
void PlayerTalkState::EnterStateNPCEventStory() {
    UNBUILT;
}
void PlayerTalkState::prepareGift() {
    UNBUILT;
}
std::shared_ptr<platform::Picture> PlayerTalkState::GetSpriteRewardItemMarket() const {
    return UNBUILT;
}
