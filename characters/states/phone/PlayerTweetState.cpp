#include "characters/states/phone/PlayerTweetState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "characters/states/phone/HeldPhone.h"
#include "data/tables/Channel.h"
#include "platform/core/Time.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/messages/Messages.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/SocialNetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/stories/MiniHistorias.h"
#include "simulation/vidstar/VidstarController.h"

STATE(PlayerTweetState, PS_Tweet)

static constexpr float end_time = 3;

void PlayerTweetState::OnEnterState() {
    TweetData = manager.currentOrderQueue->tweetStatedata;
    aux_time = 0;
    manager.AnimatorSetBool("play_mobile", true);
    manager.AnimatorResetTrigger("mobile_out");
    manager.AnimatorSetTrigger("mobile_in");
    HeldPhone::Take(manager);
    manager.vidstar->nextAction = VidstarAction::Tweeting;
    manager.vidstar->JumpState(VidstarAction::Tweeting);
    manager.stateActionPercentage = 0;
    Ui::showTweetBox(TweetData.literal, manager, end_time);
}

void PlayerTweetState::OnUpdate() {
    if (manager.vidstar->action() == VidstarAction::Idle) {  // the post was cancelled
        manager.EndAction();
        return manager.ChangeState(EPlayerStates::PS_Idle);
    }
    aux_time += platform::Time::RealDelta();
    manager.stateActionPercentage = aux_time / end_time;
    if (aux_time < end_time) return;
    manager.vidstar->JumpState(VidstarAction::Idle);
    manager.ChangeState(EPlayerStates::PS_Idle);
    manager.CancelCurrentAction();
    publishtweet();
}

void PlayerTweetState::OnExitState() {
    EventMessagingManager::TriggerEvent(EventHideBar());
    manager.AnimatorSetBool("play_mobile", false);
    manager.AnimatorSetTrigger("mobile_out");
    HeldPhone::PutAway(manager);
}

void PlayerTweetState::publishtweet() const {
    Engine& engine = *Engine::Get();
    const std::string text = LocaleManager::getLiteral(TweetData.literal);
    const bool isRepeated = engine.socialNetworkDAO->GetMyMessagesOfToday().contains(text);
    engine.socialNetworkDAO->CreateNewRow(engine.vidstar->GetID(), text, {}, 0, Socialmedia_Type::own);
    DAO::Channel& channel = *ChannelDAO::getChannel();  // its fans react to the post
    if (isRepeated)
        ChannelDAO::UpdateMoral(channel, MoralSystemDAO::Action::repeat, 1);
    else
        ChannelDAO::UpdateMoral(channel, 0, float(TweetData.motivacion), 0, 1);
    Tutorial::CancelPostTutorial(PostTutorial::Muro);
    engine.miniHistorias->CheckKeyPoint(MiniHistorias::KeyPoint::AfterSelfie);
}
