#include "ui/phone/UIMobileFriendBoxInfo.h"

#include "characters/people/relations/NPCController.h"
#include "data/tables/Channel.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Portrait.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "services/texts/AnyKey.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/HouseData.h"
#include "simulation/people/FriendData.h"
#include "simulation/people/OldAcquaintances.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/hud/HudRules.h"
#include "ui/info/profile/SkillBars.h"
#include "ui/info/profile/UIMyInfoPerk.h"
#include "ui/info/profile/UIMyInfoRelation.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/phone/ByPhone.h"
#include "ui/phone/UIMobileDevice.h"
#include "ui/widgets/AllowUnless.h"
#include "ui/widgets/Faces.h"

using namespace platform;

COMPONENT(UIMobileFriendBoxInfo, imageAvatar, labelName, labelLevel, channelName, imageChannelIcon,
          personalidad, relation, skills, _buttonChat, _buttonInvite, whyNot, knownFrom)

void UIMobileFriendBoxInfo::Awake() {
    Listen(_buttonChat->clicked, [this] { OnButtonChatPressed(); });
    Listen(_buttonInvite->clicked, [this] { OnButtonInvitePressed(); });
}

void UIMobileFriendBoxInfo::OnEnable() {
    const auto pressesButton = [this](Event<>& key, Ref<Button> button) {
        ListenWhileEnabled(key, [this, button] {
            if (GamepadGUIController::HasTheSay(UIMobileDevice::Of(*this).GetObject())) button->Click();
        });
    };
    pressesButton(InputEventManager::OnAlt1, _buttonInvite);
    pressesButton(InputEventManager::OnAlt2, _buttonChat);
    // People come and go while the phone is open, and that changes what the buttons can do.
    CancelCalls();
    CallRepeatedly(1, 1, [this] {
        if (IsActive() && vidstar && HudRules::RunningGame()) FriendShipButtons();
    });
}

void UIMobileFriendBoxInfo::FillData(VidstarController& shown) {
    vidstar = &shown;
    labelName->text = shown.name();
    labelLevel->text = LocaleManager::getLiteral("level_n", "n", Join(shown.mainLevel));
    ShowFace(*imageAvatar, &shown);
    personalidad->SetPerk(int(shown.perks()));
    const auto channel = ChannelDAO::getVidstarChannel(shown.GetID());
    Show(imageChannelIcon, channel != nullptr);
    channelName->text = channel ? ChannelDAO::GetChannelTypeName(ChannelType(channel->Type)) : "";
    if (channel) imageChannelIcon->picture = ChannelDAO::GetChannelTypeSprite(ChannelType(channel->Type));
    knownFrom->text = OldAcquaintances::TellFromWhere(shown.GetID());
    Show(knownFrom, !knownFrom->text->empty());
    skills->Fill(shown);
    relation->SetRelation(shown);
    FriendShipButtons();
    GamepadGUIController::instance->SetFirstItem(_buttonChat.Get());
}

void UIMobileFriendBoxInfo::FriendShipButtons() {
    const bool isKnown = FriendData::GetByVidstar(vidstar->GetID());
    const Refusal unknown = RefuseIf(!isKnown && Loader::IsInHouse(), "refused_not_friends");
    const Refusal chat = unknown ? unknown : ByPhone::WhyNotChat(*vidstar),
                  invite = unknown ? unknown : ByPhone::WhyNotInvite(*vidstar);
    ByPhone::OfferChat(*_buttonChat, chat);
    AllowUnless(*_buttonInvite, invite);
    const auto reason = [](std::string_view button, const Refusal& refusal) {
        return refusal ? LocaleManager::Labelled(LocaleManager::getLiteral(button), refusal.Title())
                       : std::string();
    };
    whyNot->text = !Loader::IsInHouse() ? LocaleManager::getLiteral("phone_only_at_home")
                                        : Join(reason("phone_chat", chat), chat && invite ? "\n" : "",
                                               reason("phone_invite", invite));
    Show(whyNot, !whyNot->text->empty());
}

void UIMobileFriendBoxInfo::OnButtonChatPressed() {
    Tutorial::CompleteObjective(EObjective::PerfilAmigo);
    PutPhoneAway();
    ByPhone::Chat(*vidstar);
}

void UIMobileFriendBoxInfo::OnButtonInvitePressed() {
    PutPhoneAway();
    Game& game = *Game::instance;
    const Engine& engine = *game.engine;
    if (!engine.npc->WillAcceptAction(EFriendActions::InviteParty, vidstar->GetID()))
        return ByPhone::SayNo(*vidstar);
    if (std::ssize(game.friends) >= HouseData::guests.at(std::size_t(engine.current_house)))
        return Ui::Answer({.title = LocaleManager::getLiteral("_invite_full_title"),
                           .text = LocaleManager::getLiteral("_invite_full_des"),
                           .face = engine.vidstar.get()});
    Ui::Answer({.title = LocaleManager::getLiteral("_ok_coming"),
                .text = LocaleManager::getLiteral(AnyKey("_ok_coming_des_", 1, 6)),
                .face = vidstar.Get()});
    game.StartRoutine(game.SpawnPlayer(vidstar->data, "AI_IntruderPlay", -1, -1, {}));
}

void UIMobileFriendBoxInfo::PutPhoneAway() const {
    UIMobileDevice::Of(*this).isFromPipper = false;
    Ui::HideScreen(EPopup::Mobile);
}
