#include "ui/phone/ByPhone.h"

#include <algorithm>
#include <cmath>

#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/relations/CastigDAO.h"
#include "characters/people/relations/NPCController.h"
#include "data/DAOExcel.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Npc_cross_actions.h"
#include "data/tables/Video.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Text.h"
#include "platform/ui/Widget.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "services/texts/AnyKey.h"
#include "services/texts/Clock.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/video/makers/WhenOnline.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "ui/hud/HudRules.h"
#include "ui/info/UITime.h"
#include "ui/widgets/AllowUnless.h"

using namespace platform;

namespace {

constexpr int byPhone = 0;     // `Via` of actions that are done by phone
constexpr int noVisitors = 2;  // a kind of punishment, as in `CastigDAO`

// Returns when the last of the player's videos that are being rendered or uploaded will be online.
std::string WhenAllAreOnline(const Engine& engine) {
    float day = 0;
    for (const Engine::Video& video : engine.videoMaker)
        if (video && video->data->Id_vidstar == engine.vidstar->GetID() &&
            VideoMaker::IsVideoPostProducing(video->status))
            day = std::max(day, WhenOnline(*video->data));
    return Clock::WeekdayAndTime(day);
}

Refusal WhyNotAsk(EFriendActions action, const VidstarController& other) {
    const DAO::Friend_data* const row = FriendData::GetByVidstar(other.GetID());
    const auto relation = row ? EFriendRelation(row->Relation) : EFriendRelation::Unknown;
    if (!Loader::IsInHouse()) return {"refused_phone_out"};
    // A chat would make friends of them, and a friend of a company no longer gives its things away.
    if (!row && other.data->Is_professional == int(VidstarDAO::Profesionality::CompanyRepresentant))
        return {"refused_not_friends"};
    const Game::Character body = Game::instance->GetPlayerInSceneWithId(other.GetID());
    if (body && !body->IsActive()) return VideoOrder::WhyAway(*body);  // a teammate on holiday, for example
    if (body || relation == EFriendRelation::Colaborator) return {"refused_is_here", other.name()};
    const auto offers = DAO::DAOExcel::Npc_cross_actions->fill();
    const auto offer = std::ranges::find_if(offers, [&](const DAO::Npc_cross_actions* one) {
        return one->Action == int(action) && one->Via == byPhone && one->Relation == int(relation);
    });
    if (offer == offers.end()) return {"refused_not_friends"};
    const auto needed = float((*offer)->Available);
    if (!row || FriendData::GetPercent(*row) >= needed) return {};
    // Count in points, as the friendship bar does.
    const float points = std::ceil(FriendData::GetNextLevel(*row) * needed / 100);
    return {"refused_not_close", Join(int(std::max(row->Level, 0.f)), " / ", int(points))};
}

}  // namespace

Refusal ByPhone::WhyNotChat(const VidstarController& other) {
    if (Refusal refusal = WhyNotAsk(EFriendActions::Chat, other)) return refusal;
    const Engine& engine = *Engine::Get();
    if (engine.IsPlayerVideoInProgress()) return {"refused_video"};
    if (engine.IsPlayerVideoPostProducing()) return {"refused_rendering", WhenAllAreOnline(engine)};
    const DAO::Friend_data* const row = FriendData::GetByVidstar(other.GetID());
    const bool isAsCloseAsChatsGet = row && row->Level >= FriendData::GetNextLevel(*row);
    return RefuseIf(isAsCloseAsChatsGet && !Tutorial::IsRunning(PostTutorial::Social),
                    "_no_relation_increase_until_meet");
}

Refusal ByPhone::WhyNotInvite(const VidstarController& other) {
    if (Refusal refusal = WhyNotAsk(EFriendActions::InviteParty, other)) return refusal;
    const PlayerStateManager* player = HudRules::Player();
    const bool isChatting = player && player->currentOrder == EOrderActions::OA_ChatWithFriend &&
                            player->currentOrderQueue &&
                            player->currentOrderQueue->friendData == FriendData::GetByVidstar(other.GetID());
    return RefuseIf(
        isChatting || Tutorial::IsRunning(PostTutorial::Social) || CastigDAO::GetIsCastigActive(noVisitors),
        "refused_busy", other.name());
}

void ByPhone::OfferChat(Widget& button, const Refusal& refusal) {
    AllowUnless(button, refusal, "phone_chat_tip");
    if (const std::string_view price = UITime::PriceOfLeaving(); !refusal && !price.empty())
        button.tooltip = Join(button.tooltip.Get(), "\n", LocaleManager::getLiteral(price));
}

void ByPhone::Chat(VidstarController& other) {
    const std::int64_t id = other.GetID();
    if (!FriendData::GetByVidstar(id)) FriendData::NewFriendData(id);
    if (!Engine::Get()->npc->WillAcceptAction(EFriendActions::Chat, id)) return SayNo(other);
    UITime::CallStar([id] {
        Engine::Get()->npc->PerformAction(HudRules::Player(), nullptr, EFriendActions::Chat, nullptr,
                                          FriendData::GetByVidstar(id), ETalkSubject::None, 1);
    });
}

void ByPhone::SayNo(VidstarController& other) {
    static std::int64_t refusals = 0;  // counted, because nobody should say the same as the last one
    Ui::Answer({.title = other.name(),
                .text = LocaleManager::getLiteral(KeyInTurn("_text_rechazo_mejorar_relacion", refusals++)),
                .face = &other});
}
