#include "simulation/market/CompanyDAO.h"

#include <algorithm>

#include "characters/avatar/AvatarData.h"
#include "data/DAOExcel.h"
#include "data/OfThisGame.h"
#include "data/tables/Company.h"
#include "data/tables/Company_data.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Vidstar.h"
#include "platform/core/EnumTable.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "platform/render/Picture.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/MathFuncs.h"
#include "simulation/channel/AvataDataDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"

using DAO::DAOExcel;

const std::array<std::string_view, 12> CompanyDAO::companyActionLiterals{
    "none",
    "company_record_video",
    "company_interview_npc",
    "company_accept_order",
    "company_assist_to_event",
    "company_refuse_order",
    "company_refuse_event",
    "company_accept_competency_order",
    "company_refuse_competency_order",
    "company_refuse_competency_assist_to_event",
    "company_action_reward_minigame_moda",
    "company_action_reward_competency_minigame_moda"};
std::array<int, 12> CompanyDAO::companyActionRewards{};
static_assert(CompanyDAO::companyActionLiterals.size() == platform::EnumCount<CompanyDAO::CompanyAction>());

// The companies for the current type of channel. The lists are made again for another game or type.
namespace {
struct Kept {
    int channel = -2;
    CompanyDAO::DesignRows companies;
    CompanyDAO::Rows rows;
};
DAO::OfThisGame<Kept> kept;
}  // namespace

void CompanyDAO::Init() {
    *kept = {};
    const auto& balance = *DAOExcel::Game_balance;
    companyActionRewards = {0,
                            int(balance.company_action_reward_record_video->Value),
                            int(balance.company_action_reward_interview_npc->Value),
                            int(balance.company_action_reward_accept_order->Value),
                            int(balance.company_action_reward_assist_to_event->Value),
                            int(balance.company_action_reward_refuse_order->Value),
                            int(balance.company_action_reward_refuse_event->Value),
                            int(balance.company_action_reward_competency_accept_order->Value),
                            int(balance.company_action_reward_competency_refuse_order->Value),
                            int(balance.company_action_reward_competency_assist_to_event->Value),
                            int(balance.company_action_reward_minigame_moda->Value),
                            int(balance.company_action_reward_competency_minigame_moda->Value)};
}

platform::Routine CompanyDAO::Update(float current_date) {
    PrepareCompanyPresents(current_date);
    co_return;
}

static const Kept& Lists() {
    const int channel = int(Engine::GetChannelType());
    if (kept->channel == channel) return *kept;
    kept->channel = channel;
    kept->companies = DAOExcel::Company_data->FillData([&](const DAO::Company_data& company) {
        return company.Channel_type == -1 || company.Channel_type == channel;
    });
    kept->rows.clear();
    const std::int64_t player = VidstarDAO::GetVidstarPlayer()->Id;
    for (const DAO::Company_data* company : kept->companies) {
        DAO::Company* row = DAOExcel::Company->getById_company(company->Id);
        if (!row) {
            row = DAOExcel::Company->New();
            row->Id_company = company->Id;
            row->Id_vidstar = player;
            row->Save();
        }
        kept->rows.push_back(row);
    }
    return *kept;
}

const CompanyDAO::DesignRows& CompanyDAO::Companies() {
    return Lists().companies;
}

DAO::Link<const DAO::Company_data> CompanyDAO::GetCompanyById(std::int64_t id) {
    const auto found = std::ranges::find(
        Companies(), id, [](const DAO::Company_data* company) { return std::int64_t(company->Id); });
    return found == Companies().end() ? nullptr : *found;
}

CompanyDAO::DesignRows CompanyDAO::GetRecords() {
    return DAOExcel::Company_data->fillByCompany_type(int(CompanyType::Record));
}

DAO::Link<const DAO::Company_data> CompanyDAO::GetRandomRecord() {
    const DesignRows records = GetRecords();
    return records.empty() ? nullptr : records[platform::Random::Shared().Index(records.size())];
}

std::string CompanyDAO::GetCompanyName(const DAO::Company_data* company) {
    return company ? LocaleManager::getLiteral(company->Name) : "";
}
std::string CompanyDAO::GetCompanyName(std::int64_t id) {
    return GetCompanyName(GetCompanyById(id));
}

std::shared_ptr<platform::Picture> CompanyDAO::GetCompanyImage(const DAO::Company_data* company) {
    if (!company)  // clothes without a brand have an icon for that
        return Engine::GetChannelType() == ChannelType::Moda ? ModaLibraryDAO::GetStyleIcon(ModaStyle::None)
                                                             : nullptr;
    const auto type = ChannelType(company->Channel_type);
    const std::string_view folder = type == ChannelType::Cocina ? "Cocina/"
                                    : type == ChannelType::Moda ? "Moda/"
                                                                : "";
    return platform::Picture::Load(
        platform::Join("GUI/CompanyLogos/", folder, "icon_", platform::Lower(company->Name)));
}
std::shared_ptr<platform::Picture> CompanyDAO::GetCompanyImage(std::int64_t id) {
    return GetCompanyImage(GetCompanyById(id));
}

std::shared_ptr<platform::Picture> CompanyDAO::GetCompanyTypeImage(const DAO::Company_data& company) {
    return platform::Picture::Load(
        platform::Join("GUI/CompanyTypes/company_", platform::NameOf(CompanyType(company.Company_type))));
}

std::int64_t CompanyDAO::getCompanyCompetency(std::int64_t id) {
    const auto company = GetCompanyById(id);
    return company ? company->Id_competency : 0;
}

// ---- The player's relations to companies.

const CompanyDAO::Rows& CompanyDAO::UnlockedCompanies() {
    return Lists().rows;
}

DAO::Link<DAO::Company> CompanyDAO::getUnlockedCompanyById(std::int64_t id) {
    const auto found = std::ranges::find(UnlockedCompanies(), id, &DAO::Company::Id_company);
    return found == UnlockedCompanies().end() ? nullptr : *found;
}

static CompanyDAO::Rows ByCompetency(bool hasOne) {
    CompanyDAO::Rows rows;
    std::ranges::copy_if(CompanyDAO::UnlockedCompanies(), std::back_inserter(rows),
                         [&](const DAO::Company* row) {
                             return (CompanyDAO::getCompanyCompetency(row->Id_company) >= 1) == hasOne;
                         });
    return rows;
}
CompanyDAO::Rows CompanyDAO::GetUnlockedCompaniesWithCompetencies() {
    return ByCompetency(true);
}
CompanyDAO::Rows CompanyDAO::GetUnlockedCompaniesWithoutCompetencies() {
    return ByCompetency(false);
}

DAO::Link<DAO::Company> CompanyDAO::GetRandomUnlockedCompany() {
    const Rows rows = GetUnlockedCompaniesWithCompetencies();
    return rows.empty() ? nullptr : rows[platform::Random::Shared().Index(rows.size())];
}

bool CompanyDAO::isCompanyUnlocked() {
    return std::ranges::any_of(UnlockedCompanies(),
                               [](const DAO::Company* row) { return row->Unlocked == 1; });
}

void CompanyDAO::UnlockCompany(std::int64_t id) {
    const auto row = getUnlockedCompanyById(id);
    if (!row || row->Unlocked) return;
    const auto contact = GetVidstarControlerCompany(id);
    row->Unlocked = 1;
    row->Save();
    Ui::Say({.title = LocaleManager::getLiteral("company_notification"),
             .text = LocaleManager::getLiteral("company_unlock", "name", contact ? contact->name() : "",
                                               "nombreEmpresa", GetCompanyName(id)),
             .face = contact.Get()});
}

int CompanyDAO::getCompanyLevel(std::int64_t id) {
    const auto row = getUnlockedCompanyById(id);
    if (!row || !row->Unlocked) return 0;
    return int(std::ranges::count_if(affinityLevels, [&](int level) { return row->Affinity >= level; }));
}

int CompanyDAO::GetCompanyActionEffect(CompanyAction action, std::int64_t id) {
    const auto row = getUnlockedCompanyById(id);
    if (!row || !row->Unlocked || row->Affinity > maxAffinity) return 0;
    return HearsOf(CompanyType(GetCompanyById(id)->Company_type), action)
               ? companyActionRewards.at(std::size_t(action))
               : 0;
}

// Whether a company of this trade reacts to the action.
bool CompanyDAO::HearsOf(CompanyType trade, CompanyAction action) {
    using enum CompanyType;
    const auto isOneOf = [trade](auto... trades) { return ((trade == trades) || ...); };
    switch (action) {
        case CompanyAction::InterviewNPC:
            return true;
        case CompanyAction::RecordVideo:
            return isOneOf(Record, Consoles, Utensilios, Ingredientes);
        case CompanyAction::AssistToEvent:
            return isOneOf(Record, Consoles, Ropa);
        case CompanyAction::RefuseEvent:
            return isOneOf(Record, Consoles);
        case CompanyAction::MinigameModa:
        case CompanyAction::CompetencyMinigameModa:
            return trade == Ropa;
        case CompanyAction::AcceptOrder:
        case CompanyAction::RefuseOrder:
        case CompanyAction::CompetencyAcceptOrder:
        case CompanyAction::CompetencyRefuseOrder:
            return isOneOf(Record, Consoles, Utensilios, Ropa);
        default:
            return false;
    }
}

static void TellNewLevel(std::int64_t id, bool isUp) {
    if (!Ui::Exists()) return;
    const std::string name = CompanyDAO::GetCompanyName(id);
    Ui::Say({.title = name,
             .text = LocaleManager::getLiteral(isUp ? "lvl_up_company" : "lvl_down_company", "company_name",
                                               name),
             .picture = CompanyDAO::GetCompanyImage(id)});
    News news(News::EType::COMPANY);
    news.title = LocaleManager::getLiteral("_notification_relation_company_title");
    news.des = LocaleManager::getLiteral(
        isUp ? "_notification_relation_company_good_desc" : "_notification_relation_company_bad_desc",
        "company_name", name);
    news.color = isUp ? News::eventcolor::green : News::eventcolor::red;
    news.waitTime = 10;
    news.vidstar = id;  // the company's id, because the news has the type COMPANY
    Ui::Tell(std::move(news));
}

bool CompanyDAO::SetCompanyAction(CompanyAction action, std::int64_t id) {
    const auto row = getUnlockedCompanyById(id);
    if (!row || !row->Unlocked) return false;
    const int before = getCompanyLevel(id);
    row->Affinity =
        std::clamp<std::int64_t>(row->Affinity + GetCompanyActionEffect(action, id), 0, maxAffinity);
    row->Save();
    const int now = getCompanyLevel(id);
    if (now != before) TellNewLevel(id, now > before);

    // If the player accepts or refuses a request, the rival company reacts, too.
    if (const std::int64_t rival = getCompanyCompetency(id); rival > 0) {
        if (action == CompanyAction::AcceptOrder)
            SetCompanyAction(CompanyAction::CompetencyAcceptOrder, rival);
        if (action == CompanyAction::RefuseOrder)
            SetCompanyAction(CompanyAction::CompetencyRefuseOrder, rival);
    }
    return now != before;
}

// ---- Representatives of companies.

void CompanyDAO::createCompanyNPC(std::int64_t id) {
    const auto row = getUnlockedCompanyById(id);
    if (!row || row->Id_npc) return;
    DAO::Vidstar& npc = *DAOExcel::Vidstar->New();
    npc.Player_controlled = -1;
    npc.Is_professional = int(VidstarDAO::Profesionality::CompanyRepresentant);
    npc.Sex = MathFuncs::RandomRange(0, 2);
    npc.Name = VidstarController::GetRandomName(int(npc.Sex));
    npc.Perk = MathFuncs::RandomRange(1, 7);
    npc.Voice_type = MathFuncs::RandomRange(1, 4);
    npc.Scripting = npc.Acting = npc.Sound = npc.Editing = npc.Effects = 1;
    VidstarDAO::SaveVidstar(npc);
    AvataDataDAO::InsertMultipleAvatarPieces(AvataDataDAO::CreateRandom(npc));
    VidstarDAO::AddNewcomers();
    row->Id_npc = npc.Id;
    row->Save();
}

platform::Ref<VidstarController> CompanyDAO::GetVidstarControlerCompany(std::int64_t id) {
    createCompanyNPC(id);
    const auto row = getUnlockedCompanyById(id);
    return row ? VidstarDAO::GetVidstarController(row->Id_npc) : nullptr;
}

DAO::Link<const DAO::Company_data> CompanyDAO::GetCompanyByRepresentant(std::int64_t vidstarId) {
    if (vidstarId < 1) return nullptr;
    const auto found = std::ranges::find(UnlockedCompanies(), vidstarId, &DAO::Company::Id_npc);
    return found == UnlockedCompanies().end() ? nullptr : GetCompanyById((*found)->Id_company);
}

// ---- Presents. A company that likes the player well has one ready each month, on its page.

void CompanyDAO::PrepareCompanyPresents(float current_date) {
    const int today = LocaleManager::getDateTime(current_date).Day;
    for (DAO::Company* row : UnlockedCompanies())
        if (GetCompanyById(row->Id_company)->Delivery_delay == today &&
            getCompanyLevel(row->Id_company) >= levelOfPresents)
            row->Present_collected = 0;
}

void CompanyDAO::CollectCompanyPresent(std::int64_t id) {
    if (const auto row = getUnlockedCompanyById(id)) row->Present_collected = 1;
}
