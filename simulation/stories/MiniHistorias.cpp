#include "simulation/stories/MiniHistorias.h"

#include <algorithm>
#include <limits>
#include <utility>

#include "characters/machine/EPlayerStates.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Mini_historia.h"
#include "data/tables/Mini_historia_response.h"
#include "data/tables/Player_dataQueries.h"
#include "data/tables/Video.h"
#include "platform/core/Log.h"
#include "platform/core/OtherLuck.h"
#include "platform/core/Text.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/AssetsLoader.h"
#include "services/utilities/Extensions.h"
#include "services/utilities/MathFuncs.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/people/EFriendRelation.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/stories/PlannedDay.h"
#include "simulation/video/studio/GenerateVidstars.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"

using DAO::DAOExcel;
using platform::Join;
using platform::Random;

static constexpr PlannedDay nextTimeCheck{"next_small_story"};
static constexpr float daysBetween = 5;
static constexpr std::string_view askedKey = "small_story_asked";  // id of the open question; 0: none
static constexpr std::string_view luckKey = "small_story_luck";    // the seed that chose its subject

void MiniHistorias::Init() {
    MiniHistoriaClosed();
}

void MiniHistorias::MiniHistoriaClosed() {
    activeHistory = nullptr;
    isMinihistoriaActive = false;
}

// ---- When a story comes

void MiniHistorias::Update() {
    if (Game::instance->loading) return;
    const float now = Engine::Get()->current_day;
    if (!nextTimeCheck.IsPlanned() && now > .01f) return nextTimeCheck.Plan(now + daysBetween);
    if (!nextTimeCheck.IsPlanned() || nextTimeCheck.HasCome(now)) CheckKeyPoint(KeyPoint::Periodico);
}

// Whether the star is free for a small story. At the computer, this is so only after publishing or shopping,
// and at the door only after school.
static bool IsFree(EPlayerStates state, MiniHistorias::KeyPoint after) {
    using enum MiniHistorias::KeyPoint;
    using enum EPlayerStates;
    if (state == PS_ComputerUse) return after == PublicarVideo || after == AfterTienda;
    if (state == PS_EnterHouse) return after == AfterEstudiar || after == AfterExamen;
    return state == PS_Idle || state == PS_Walk || state == PS_Mobile;
}

static bool HasPlayerAMoment(MiniHistorias::KeyPoint after) {
    const Engine& engine = *Engine::Get();
    const Game::Character player = PlayersBody();
    return player && !Tutorial::IsRunning() && IsFree(player->currentStateEnum, after) &&
           !engine.IsPlayerVideoInProgress() && !engine.IsManualVideoInProgress();
}

void MiniHistorias::CheckKeyPoint(KeyPoint key, DAO::Video* video) {
    if (key == KeyPoint::Periodico) nextTimeCheck.Forget();
    // Tell no story while a popup is open or waits. It may be a small story, too, and the answers
    // would be mixed up.
    if (isMinihistoriaActive || Ui::IsTherePopupOrQueue() || !Loader::IsInHouse() || !HasPlayerAMoment(key))
        return;
    const int luck = MathFuncs::RandomRange(0, 99);
    const auto candidates = DAOExcel::Mini_historia->FillData([&](const Historia& history) {
        return history.Keypoint == platform::NameOf(key) && history.Probabilidad >= float(luck) &&
               CanBeTold(history) && MeetsCondition(history, video);
    });
    if (!candidates.empty()) GenerateNewMiniHistory(*Extensions::PickRandom(candidates));
}

void MiniHistorias::DEBUG_GenerateNextMiniHistoria() {
    const auto all = DAOExcel::Mini_historia->fill();
    if (!all.empty()) GenerateNewMiniHistory(*all[lastDebugIndex++ % all.size()]);
}

// ---- Telling a story

void MiniHistorias::GenerateNewMiniHistory(const Historia& history) {
    const bool isAskedAgain = DAO::SavedNumber(askedKey) == history.Id;
    if (!isAskedAgain) DAO::SaveNumber(luckKey, Random::Shared().Range(0, std::numeric_limits<int>::max()));
    {
        const platform::OtherLuck luck(DAO::SavedNumber(luckKey));
        if (!ChooseSubject(history)) return;
    }
    activeHistory = &history;
    DAO::SaveNumber(askedKey, history.Id);
    GetHistorySprite(history, [this, &history, engine = Engine::Get()](Sprite picture) {
        // Making a portrait takes a while, so the story may be over by now.
        if (!engine || activeHistory != &history) return;
        const auto text = [&](std::string_view key) { return ParsearTexto(key, history, false); };
        Ui::ShowMiniHistoria(LocaleManager::getLiteral("_titulo_mini_historias_" + history.Render_imagen),
                             text(history.Key_title), text(history.Key_positive_button),
                             text(history.Key_negative_button), std::move(picture),
                             [this, &history](bool positive) {
                                 activeHistory = &history;  // restored, because a popup may have cleared it
                                 AnswerQuestion(positive);
                             });
    });
}

// Uses the saved random number, so that both answers keep their places if the question is asked again.
bool MiniHistorias::IsGoodAnswerLast() {
    return DAO::SavedNumber(luckKey) % 2 == 1;
}

std::string MiniHistorias::ParsearTexto(std::string_view key, const Historia& history,
                                        bool onlyItemName) const {
    if (onlyItemName) return NameOfSubject(history, true);
    const auto channel = ChannelDAO::getChannel();
    const auto price = [](std::int64_t money) { return LocaleManager::formatMoney(float(-money), 0); };
    return LocaleManager::getLiteral(
        key, {{"name", Engine::Get()->vidstar->name()},
              {"price_of_yes", price(history.Money_positivo)},
              {"price_of_no", price(history.Money_negativo)},
              {"subscribers_num", channel ? LocaleManager::formatNumber(channel->Subscribers) : ""},
              {"subscribers_status", channel ? ChannelDAO::GetStatusString(channel) : ""},
              {"item_name", NameOfSubject(history, false)},
              {"friend_relation",
               friendHigh ? LocaleManager::getLiteral(platform::NameOf(EFriendRelation(friendHigh->Relation)))
                          : ""}});
}

void MiniHistorias::GetHistorySprite(const Historia& history, std::function<void(Sprite)> callback) const {
    if (friendHigh) {
        const auto who = VidstarDAO::GetVidstarController(friendHigh->Vidstar);
        const auto& studio = Game::instance->vidstarGen;
        return who && studio ? studio->GetPhoto(who.Get(), std::move(callback)) : callback(nullptr);
    }
    Sprite picture =
        AssetsLoader::Instance().GetImage("MiniHistorias/icons_historias", history.Render_imagen).sprite;
    if (!picture) platform::LogError("historySprites not found: ", history.Render_imagen);
    callback(std::move(picture));
}

// ---- The answer, and what it changes

void MiniHistorias::AnswerQuestion(bool positive) {
    const Historia* const history = std::exchange(activeHistory, nullptr);
    if (!history) return;
    PayHistory(*history, positive);
    RegisterResponse(*history, positive);
    Ui::ShowMiniHistoriaResult(
        history,
        ParsearTexto(positive ? history->Key_positive_response : history->Key_negative_response, *history,
                     false),
        positive);
}

void MiniHistorias::AskAgain() {
    const auto asked = DAOExcel::Mini_historia->getByid(DAO::SavedNumber(askedKey));
    // The condition was met when the story began, perhaps by a video that isn't known here.
    if (asked && !activeHistory && CanBeTold(*asked)) GenerateNewMiniHistory(*asked);
}

void MiniHistorias::LetPass() {
    if (const auto asked = DAOExcel::Mini_historia->getByid(DAO::SavedNumber(askedKey)))
        DAO::SaveNumber(LastToldAt(asked->Keypoint), asked->Id);
    DAO::SaveNumber(askedKey, 0);
}

void MiniHistorias::RegisterResponse(const Historia& history, bool positive) {
    LetPass();
    DAO::Mini_historia_response* const row = DAOExcel::Mini_historia_response->New();
    row->Id_minihistoria = history.Id;
    row->Date_response = Engine::Get()->current_day;
    row->Response = positive ? 1 : -1;
    row->Save();
}

void MiniHistorias::PayHistory(const Historia& history, bool positive) {
    const auto effect = [positive](std::int64_t ofYes, std::int64_t ofNo) {
        return float(positive ? ofYes : ofNo);
    };
    Engine& engine = *Engine::Get();
    VidstarController& player = *engine.vidstar;

    const float money = effect(history.Money_positivo, history.Money_negativo);
    if (money > 0) engine.AddMoney(money);
    if (money < 0) engine.SpendWithoutCheck(-money);
    if (const float fame = effect(history.Fama_positivo, history.Fama_negativo))
        player.AddMainExp(fame / 100 *
                          float(VidstarController::getExperecienceLevelPercent(player.mainLevel, 100)));
    if (const float energy = effect(history.Cansancio_positivo, history.Cansancio_negativo))
        player.SetEnergy(player.energy() + energy);
    if (const float food = effect(history.Hambre_positivo, history.Hambre_negativo))
        player.SetHunger(player.hunger() + food);

    const float subscribers = effect(history.Subscriptores_positivo, history.Subscriptores_negativo),
                mood = effect(history.Status_subscriptores_positivo, history.Status_subscriptores_negativo);
    if (const auto channel = ChannelDAO::getChannel(); channel && (subscribers != 0 || mood != 0)) {
        ChannelDAO::IncreaseChannelSubscribers(*channel,
                                               channel->Subscribers * std::int64_t(subscribers) / 100);
        ChannelDAO::UpdateMoral(*channel, mood, mood, mood, 1);
    }
    if (const float item = effect(history.Item_positivo, history.Item_negativo))
        GiveOrTakeSubject(history, item > 0);
}
