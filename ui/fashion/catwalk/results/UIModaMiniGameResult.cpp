#include "ui/fashion/catwalk/results/UIModaMiniGameResult.h"

#include <algorithm>
#include <cmath>

#include "data/tables/Channel.h"
#include "data/tables/Company_data.h"
#include "data/tables/Moda_catwalk_data.h"
#include "data/tables/Moda_minigame_shows.h"
#include "data/tables/Network.h"
#include "data/tables/Network_user.h"
#include "minigames/catwalk/ModaMinigameController.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "platform/ui/widgets/Tag.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/shops/fashion/ModaCatwalkDAO.h"
#include "ui/fashion/catwalk/DifficultyTag.h"
#include "ui/fashion/catwalk/ScoreToBeat.h"
#include "ui/fashion/catwalk/results/UIModaMiniGameResultBrand.h"
#include "ui/input/GamepadGUIController.h"

using namespace platform;

COMPONENT(UIModaMiniGameResult, showImage, showNameText, numberOfEvents, networkBox, noNetwork,
          difficultyResultText, goodBrand, badBrand, totalOutfit, totalCorrectPoses, totalTime, totalScore,
          toBeatText, medal, rank, verdict, followers, income, expenses, total, closeButton)

static const ModaMinigameData& Data() {
    return *ModaMinigameController::instance->data;
}

static std::string Of(std::int64_t reached, std::int64_t possible) {
    return Join(LocaleManager::formatNumber(reached), "/", LocaleManager::formatNumber(possible));
}

void UIModaMiniGameResult::Awake() {
    Listen(closeButton->clicked, [this] {
        closeButton->interactable = false;
        ModaMinigameController::instance->EndGame();
    });
}
void UIModaMiniGameResult::OnDisable() {
    GamepadGUIController::Close(*this);
}

// Fills each part separately, so that an error in one part doesn't stop the others.
void UIModaMiniGameResult::Init() {
    const std::pair<const char*, std::function<void()>> steps[] = {
        {"show",
         [this] {
             showNameText->text = LocaleManager::getLiteral(Data().show_config->Show);
             showImage->picture = ModaMinigameController::instance->getPasarelaSprite();
         }},
        {"network", [this] { ShowNetwork(); }},
        {"difficulty",
         [this] { ShowDifficulty(*difficultyResultText, ModaCatwalkDAO::EDifficulty(Data().difficulty)); }},
        {"brands", [this] { ShowBrands(); }},
        {"scores", [this] { ShowScores(); }},
        {"rank", [this] { ShowRank(); }},
        {"rewards", [this] { ShowRewards(); }},
    };
    for (const auto& [name, step] : steps) try {
            step();
        } catch (const std::exception& error) {
            LogError(Path(), ", ", name, ": ", error.what());
        }
    GetObject().NeedComponent<Widget>().Appear();
    GamepadGUIController::Open(*this, [this] { closeButton->Click(); });
    Focus::Set(closeButton.Get());
}

void UIModaMiniGameResult::ShowNetwork() {
    const auto member = NetworkDAO::GetNetworkChannel(ChannelDAO::getChannel()->Id);
    const auto network = member ? NetworkDAO::GetNetwork(member->Id_network) : nullptr;
    Show(networkBox, bool(network));
    Show(noNetwork, !network && NetworkDAO::AreNetworksOpen());
    if (network) numberOfEvents->text = Of(member->Month_events, network->Cond_events_month);
}

void UIModaMiniGameResult::ShowBrands() {
    using enum UIModaMiniGameResultBrand::EBehaviour;
    const DAO::Company_data& brand = *Data().company;
    const ModaMinigameData::Earnings& earnings = Data().earnings;
    goodBrand->Init(INCREASING, brand, earnings.brand.before);
    const auto rival = brand.Id_competency > 0 ? CompanyDAO::GetCompanyById(brand.Id_competency) : nullptr;
    Show(badBrand, bool(rival));
    if (rival) badBrand->Init(DECREASING, *rival, earnings.rival.before);
    goodBrand->ApplyEffect(earnings.brand.change, [this, lost = earnings.rival.change] {
        badBrand->ApplyEffect(lost, [] { ModaMinigameController::instance->isAllTold = true; });
    });
}

void UIModaMiniGameResult::ShowScores() {
    const ModaMinigameData& data = Data();
    totalOutfit->text = Of(data.GetCloths(), data.CountAskedCloths());
    totalCorrectPoses->text =
        Of(data.GetTotalQTEGoods(), data.show_config->Models * ModaMinigameController::QTEsByRound);
    totalTime->text = LocaleManager::formatNumber(data.GetSecondsScore());
    totalScore->text = LocaleManager::formatNumber(data.GetScore());
    ShowScoreToBeat(*toBeatText);
    if (const std::int64_t toBeat = ModaMinigameController::Catwalk().Score_to_beat; toBeat > 0)
        totalScore->tone = data.GetScore() > toBeat ? Style::good : Style::bad;
}

std::int64_t UIModaMiniGameResult::GetPercentage() const {
    return ModaCatwalkDAO::GetScorePercentage(&ModaMinigameController::instance->Catwalk());
}

// Returns the key of the text with advice on how to win more points: with clothes, poses or time.
static std::string_view Advice() {
    const ModaMinigameData& data = Data();
    const auto asked = data.show_config->Models * ModaMinigameController::QTEsByRound;
    const float clothes = float(data.GetCloths()) / float(std::max<std::int64_t>(data.CountAskedCloths(), 1)),
                poses = float(data.GetTotalQTEGoods()) / float(asked);
    return std::min(clothes, poses) >= 1 ? "catwalk_advice_time"
           : clothes <= poses            ? "catwalk_advice_clothes"
                                         : "catwalk_advice_poses";
}

void UIModaMiniGameResult::ShowRank() {
    constexpr std::size_t best = 0, second = 1, lastGood = 3;  // S, A, and C
    const std::size_t place = ModaCatwalkDAO::GetRank(GetPercentage());
    const char letter = "SABCDEF"[place];
    rank->text = std::string(1, letter);
    verdict->text = LocaleManager::getLiteral(place <= second ? Join("catwalk_mark_", letter) : Advice());
    medal->fill = place == best ? Style::sun : place <= lastGood ? Style::infoTint : Style::badTint;
    medal->scale = 0;
    medal->ScaleTo(1, .6f);
}

void UIModaMiniGameResult::ShowRewards() {
    const ModaMinigameData::Earnings& earnings = Data().earnings;
    followers->text = "+" + LocaleManager::formatNumber(earnings.subscribers);
    income->text = LocaleManager::Dollars(earnings.income);
    expenses->text = LocaleManager::Dollars(earnings.expenses);
    total->text = LocaleManager::Dollars(earnings.income - earnings.expenses);
    total->tone = earnings.income < earnings.expenses ? Style::bad : Style::good;
}
