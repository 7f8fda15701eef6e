#include "ui/phone/PhoneNewPost.h"

#include "data/tables/Channel.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Portrait.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/SocialNetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Purse.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/stories/MiniHistorias.h"
#include "simulation/stories/MissionObjectives.h"
#include "simulation/stories/Missions.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/phone/PhoneWall.h"
#include "ui/phone/UIMobileDevice.h"
#include "ui/widgets/Faces.h"
#include "ui/widgets/TooDear.h"

using namespace platform;

COMPONENT(PhoneNewPost, newWallAvatar, authorName, newWallText, newWallimage, sendButton, cancelButton,
          noMoneyText, videoEndedText)

void PhoneNewPost::Awake() {
    Listen(sendButton->clicked, [this] { ButtonSendNewMessageWall(); });
    Listen(cancelButton->clicked, [this] { ButtonCancelMessageWall(); });
}

void PhoneNewPost::PrepareNewMessage(const PreparedPost& post) {
    *waiting_ = post;
    if (post.picture && !post.videoToPromote)
        Engine::Get()->missions->SetProgressByObjective(MissionObjectives::MIS_SELFIE, 1);
}

void PhoneNewPost::Fill() {
    const Engine& engine = *Engine::Get();
    const PreparedPost& post = **waiting_;
    ShowFace(*newWallAvatar, engine.vidstar.get());
    authorName->text = engine.vidstar->name();
    newWallText->text = post.text;
    newWallimage->picture = post.picture;
    Show(newWallimage, post.picture != nullptr);
    sendButton->kind = post.videoToPromote ? ButtonKind::Buy : ButtonKind::Go;
    sendButton->text = post.videoToPromote ? LocaleManager::formatMoney(float(post.promotePrice), 0)
                                           : LocaleManager::getLiteral("wall_post_it");
    GamepadGUIController::instance->SetFirstItem(sendButton.Get());
}

void PhoneNewPost::Update() {
    const PreparedPost* const post = *waiting_ ? &**waiting_ : nullptr;
    const VideoMaker* video = post ? post->videoToPromote.get() : nullptr;
    const bool hasEnded = video && video->status > VideoMaker::EState::Published &&
                          video->status != VideoMaker::EState::Comments;
    const bool isTooDear = video && !hasEnded && !CanPay(float(post->promotePrice));
    Show(videoEndedText, hasEnded);
    Show(noMoneyText, isTooDear);
    SetTooDear(*sendButton, isTooDear, !hasEnded);
}

void PhoneNewPost::ButtonSendNewMessageWall() {
    if (!hasPreparedMessage()) return;
    const PreparedPost post = *std::exchange(*waiting_, std::nullopt);
    Engine& engine = *Engine::Get();
    if (post.videoToPromote) post.videoToPromote->Promote(1, float(post.promotePrice));
    if (post.picture || !post.text.empty())  // the phone hears of the new post, and shows the player's posts
        engine.socialNetworkDAO->CreateNewRow(engine.vidstar->GetID(), post.text, post.picture, 0,
                                              Socialmedia_Type::own, post.videoToPromote != nullptr);
    else
        UIMobileDevice::Of(*this).ShowWall(PhoneWall::ownPosts);
    engine.missions->SetProgressByObjective(MissionObjectives::MIS_PUBLISH_POST, 1);
    engine.miniHistorias->CheckKeyPoint(MiniHistorias::KeyPoint::AfterSelfie);
    if (!post.is_selfie) return;
    using Action = MoralSystemDAO::Action;
    ChannelDAO::UpdateMoral(*ChannelDAO::getChannel(),
                            Loader::IsInHouse() ? Action::selfie_in_house : Action::selfie_outside, 1);
}

void PhoneNewPost::ButtonCancelMessageWall() {
    UIMobileDevice& phone = UIMobileDevice::Of(*this);
    phone.LeavePost([&phone] { phone.ShowMobile(PhonePage::Wall); });
}
