#include "ui/phone/UIMobileFriendBoxInfo.h"

#include <cmath>

#include "characters/machine/PlayerStateManager.h"
#include "characters/people/relations/CastigDAO.h"
#include "characters/people/relations/NPCController.h"
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Npc_cross_actions.h"
#include "data/tables/Video.h"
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
#include "services/texts/Clock.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/HouseData.h"
#include "simulation/people/FriendData.h"
#include "simulation/people/OldAcquaintances.h"
#include "simulation/scene/Game.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/video/makers/WhenOnline.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/hud/HudRules.h"
#include "ui/info/UITime.h"
#include "ui/info/profile/SkillBars.h"
#include "ui/info/profile/UIMyInfoPerk.h"
#include "ui/info/profile/UIMyInfoRelation.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/phone/UIMobileDevice.h"
#include "ui/widgets/AllowUnless.h"
#include "ui/widgets/Faces.h"

using namespace platform;

COMPONENT(UIMobileFriendBoxInfo, imageAvatar, labelName, labelLevel, channelName, imageChannelIcon,
          personalidad, relation, skills, _buttonChat, _buttonInvite, whyNot, knownFrom)

// Returns when the last of the player's videos that are being rendered or uploaded will be online.
static std::string WhenAllAreOnline(const Engine& engine) {
    float day = 0;
    for (const Engine::Video& video : engine.videoMaker)
        if (video && video->data->Id_vidstar == engine.vidstar->GetID() &&
            VideoMaker::IsVideoPostProducing(video->status))
            day = std::max(day, WhenOnline(*video->data));
    return Clock::WeekdayAndTime(day);
}

static constexpr int byPhone = 0;     // `Via` of actions that are done by phone
static constexpr int noVisitors = 2;  // a kind of punishment, as in `CastigDAO`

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
}

void UIMobileFriendBoxInfo::FriendShipButtons() {
    const Refusal chat = WhyNot(EFriendActions::Chat), invite = WhyNot(EFriendActions::InviteParty);
    AllowUnless(*_buttonChat, chat, "phone_chat_tip");
    if (const std::string_view price = UITime::PriceOfLeaving(); !chat && !price.empty())
        _buttonChat->tooltip = Join(_buttonChat->tooltip.Get(), "\n", LocaleManager::getLiteral(price));
    AllowUnless(*_buttonInvite, invite);
    const auto reason = [](std::string_view button, const Refusal& refusal) {
        return refusal ? Join(LocaleManager::getLiteral(button), ": ", refusal.Title()) : std::string();
    };
    whyNot->text = !Loader::IsInHouse() ? LocaleManager::getLiteral("phone_only_at_home")
                                        : Join(reason("phone_chat", chat), chat && invite ? "\n" : "",
                                               reason("phone_invite", invite));
    Show(whyNot, !whyNot->text->empty());
    GamepadGUIController::instance->SetFirstItem(_buttonChat.Get());
}

Refusal UIMobileFriendBoxInfo::WhyNot(EFriendActions action) const {
    const DAO::Friend_data* const row = FriendData::GetByVidstar(vidstar->GetID());
    if (!Loader::IsInHouse()) return {"refused_phone_out"};
    if (IsHere() || (row && EFriendRelation(row->Relation) == EFriendRelation::Colaborator))
        return {"refused_is_here", vidstar->name()};
    const auto offers = DAO::DAOExcel::Npc_cross_actions->fill();
    const auto offer = std::ranges::find_if(offers, [&](const DAO::Npc_cross_actions* one) {
        return row && one->Action == int(action) && one->Via == byPhone && one->Relation == row->Relation;
    });
    if (offer == offers.end()) return {"refused_not_friends"};
    if (const auto needed = float((*offer)->Available); FriendData::GetPercent(*row) < needed) {
        // Count in points, as the friendship bar does.
        const float points = std::ceil(FriendData::GetNextLevel(*row) * needed / 100);
        return {"refused_not_close", Join(int(std::max(row->Level, 0.f)), " / ", int(points))};
    }
    if (action == EFriendActions::Chat) {
        const Engine& engine = *Engine::Get();
        if (engine.IsPlayerVideoInProgress()) return {"refused_video"};
        if (engine.IsPlayerVideoPostProducing()) return {"refused_rendering", WhenAllAreOnline(engine)};
        const bool isAsCloseAsChatsGet = row->Level >= FriendData::GetNextLevel(*row);
        return RefuseIf(isAsCloseAsChatsGet && !Tutorial::IsRunning(PostTutorial::Social),
                        "_no_relation_increase_until_meet");
    }
    const PlayerStateManager* player = HudRules::Player();
    const bool isChatting = player && player->currentOrder == EOrderActions::OA_ChatWithFriend &&
                            player->currentOrderQueue && player->currentOrderQueue->friendData == row;
    return RefuseIf(
        isChatting || Tutorial::IsRunning(PostTutorial::Social) || CastigDAO::GetIsCastigActive(noVisitors),
        "refused_busy", vidstar->name());
}

void UIMobileFriendBoxInfo::OnButtonChatPressed() {
    Tutorial::CompleteObjective(EObjective::PerfilAmigo);
    PutPhoneAway();
    if (!Engine::Get()->npc->WillAcceptAction(EFriendActions::Chat, vidstar->GetID())) return Refuse();
    UITime::CallStar([id = vidstar->GetID()] {
        Engine::Get()->npc->PerformAction(HudRules::Player(), nullptr, EFriendActions::Chat, nullptr,
                                          FriendData::GetByVidstar(id), ETalkSubject::None, 1);
    });
}

void UIMobileFriendBoxInfo::OnButtonInvitePressed() {
    PutPhoneAway();
    Game& game = *Game::instance;
    const Engine& engine = *game.engine;
    if (!engine.npc->WillAcceptAction(EFriendActions::InviteParty, vidstar->GetID())) return Refuse();
    if (std::ssize(game.friends) >= HouseData::guests.at(std::size_t(engine.current_house)))
        return Ui::Answer({.title = LocaleManager::getLiteral("_invite_full_title"),
                           .text = LocaleManager::getLiteral("_invite_full_des"),
                           .face = engine.vidstar.get()});
    Ui::Answer({.title = LocaleManager::getLiteral("_ok_coming"),
                .text = LocaleManager::getLiteral(AnyKey("_ok_coming_des_", 1, 6)),
                .face = vidstar.Get()});
    game.StartRoutine(game.SpawnPlayer(vidstar->data, "AI_IntruderPlay", -1, -1, {}));
}

void UIMobileFriendBoxInfo::Refuse() const {
    static std::int64_t refusals = 0;  // counted, because nobody should say the same as the last one
    Ui::Answer({.title = vidstar->name(),
                .text = LocaleManager::getLiteral(KeyInTurn("_text_rechazo_mejorar_relacion", refusals++)),
                .face = vidstar.Get()});
}

bool UIMobileFriendBoxInfo::IsHere() const {
    return bool(Game::instance->GetPlayerInSceneWithId(vidstar->GetID()));
}

void UIMobileFriendBoxInfo::PutPhoneAway() const {
    UIMobileDevice::Of(*this).isFromPipper = false;
    Ui::HideScreen(EPopup::Mobile);
}
