#include "simulation/market/CompanyDAO.h"

#include "platform/core/Unbuilt.h"

void CompanyDAO::Init() {
    UNBUILT;
}
platform::Routine CompanyDAO::Update(float current_date, int day, std::int64_t savegame, float delta) {
    return UNBUILT;
}
const CompanyDAO::DesignRows& CompanyDAO::Companies() {
    UNBUILT;
    static CompanyDAO::DesignRows none;
    return none;
}
DAO::Link<const DAO::Company_data> CompanyDAO::GetCompanyById(std::int64_t id) {
    return UNBUILT;
}
DAO::Link<const DAO::Company_data> CompanyDAO::GetCompanyByName(std::string_view name) {
    return UNBUILT;
}
CompanyDAO::DesignRows CompanyDAO::GetCompaniesByIds(const std::vector<std::int64_t>& ids) {
    return UNBUILT;
}
CompanyDAO::DesignRows CompanyDAO::GetRecords() {
    return UNBUILT;
}
DAO::Link<const DAO::Company_data> CompanyDAO::GetRandomRecord() {
    return UNBUILT;
}
std::string CompanyDAO::GetCompanyName(const DAO::Company_data* company) {
    return UNBUILT;
}
std::string CompanyDAO::GetCompanyName(std::int64_t id) {
    return UNBUILT;
}
std::shared_ptr<platform::Picture> CompanyDAO::GetCompanyImage(const DAO::Company_data* company) {
    return UNBUILT;
}
std::shared_ptr<platform::Picture> CompanyDAO::GetCompanyImage(std::int64_t id) {
    return UNBUILT;
}
std::shared_ptr<platform::Picture> CompanyDAO::GetCompanyTypeImage(const DAO::Company_data& company) {
    return UNBUILT;
}
std::int64_t CompanyDAO::getCompanyCompetency(std::int64_t id) {
    return UNBUILT;
}
const CompanyDAO::Rows& CompanyDAO::UnlockedCompanies() {
    UNBUILT;
    static CompanyDAO::Rows none;
    return none;
}
DAO::Link<DAO::Company> CompanyDAO::getUnlockedCompanyById(std::int64_t id) {
    return UNBUILT;
}
CompanyDAO::Rows CompanyDAO::GetUnlockedCompaniesWithCompetencies() {
    return UNBUILT;
}
CompanyDAO::Rows CompanyDAO::GetUnlockedCompaniesWithoutCompetencies() {
    return UNBUILT;
}
DAO::Link<DAO::Company> CompanyDAO::GetRandomUnlockedCompany() {
    return UNBUILT;
}
bool CompanyDAO::isCompanyUnlocked() {
    return UNBUILT;
}
void CompanyDAO::UnlockCompany(std::int64_t id) {
    UNBUILT;
}
int CompanyDAO::getCompanyLevel(std::int64_t id) {
    return UNBUILT;
}
bool CompanyDAO::SetCompanyAction(CompanyAction action, std::int64_t id) {
    return UNBUILT;
}
int CompanyDAO::GetCompanyActionEffect(CompanyAction action, std::int64_t id) {
    return UNBUILT;
}
void CompanyDAO::createCompanyNPC(std::int64_t id) {
    UNBUILT;
}
platform::Ref<VidstarController> CompanyDAO::GetVidstarControlerCompany(std::int64_t id) {
    return UNBUILT;
}
DAO::Link<const DAO::Company_data> CompanyDAO::GetCompanyByRepresentant(std::int64_t vidstarId) {
    return UNBUILT;
}
void CompanyDAO::PrepareCompanyPresents(float current_date, std::int64_t savegame) {
    UNBUILT;
}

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
void CompanyDAO::CollectCompanyPresent(std::int64_t id) {
    UNBUILT;
}
