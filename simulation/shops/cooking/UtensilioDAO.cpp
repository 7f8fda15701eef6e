#include "simulation/shops/cooking/UtensilioDAO.h"

#include "data/DAOExcel.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Cocina_utensilio_gastronomia_adecuacion.h"
#include "data/tables/Cocina_utensilio_owned.h"
#include "data/tables/Cocina_utensilio_skill.h"
#include "data/tables/Vidstar_skill.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/ToolLine.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarSkillDAO.h"

using DAO::Cocina_utensilio_data;
using DAO::Cocina_utensilio_owned;
using DAO::DAOExcel;

template <class Test>
static UtensilioDAO::Rows Those(Test&& test) {
    UtensilioDAO::Rows found;
    for (const Cocina_utensilio_data* tool : DAOExcel::Cocina_utensilio_data->fill())
        if (test(*tool)) found.push_back(tool);
    return found;
}
static bool IsReached(const Cocina_utensilio_data& tool) {
    const platform::Ref<Engine> engine = Engine::Get();
    return engine && tool.Min_level <= engine->vidstar->GetLevel() && tool.Min_house <= engine->current_house;
}
static bool IsOwned(const Cocina_utensilio_data& tool) {
    return UtensilioDAO::IsUtensilioOwnedState(std::int64_t(tool.Id)) != PuchaseState::NotOwned;
}
static UtensilioDAO::Sprite Icon(std::string_view name) {
    return AssetsLoader::Instance()
        .GetImage(platform::Join("GUI2.0/Cocina/CookingIcons/icon_", platform::Lower(name), "_128"))
        .sprite;
}

// ---- All kitchen tools.

UtensilioDAO::Row UtensilioDAO::GetUtensilio(std::int64_t id) {
    return DAOExcel::Cocina_utensilio_data->getByid(id);
}
UtensilioDAO::Rows UtensilioDAO::GetUtensiliosByTipoUso(int use) {
    return Those([&](const Cocina_utensilio_data& tool) { return tool.Tipo_uso == use; });
}
UtensilioDAO::Rows UtensilioDAO::GetStoreUtensilioByFilter(int use) {
    return Those([&](const Cocina_utensilio_data& tool) {
        return (use == -1 || tool.Tipo_uso == use) && IsReached(tool);
    });
}
std::string UtensilioDAO::GetUtensilioName(std::int64_t id) {
    const Row tool = GetUtensilio(id);
    return tool ? LocaleManager::getLiteral(tool->Image) : std::string();
}
std::string UtensilioDAO::GetFamilyLiteralName(std::int64_t family) {
    return LocaleManager::getLiteral("cook_family_" +
                                     platform::Lower(platform::NameOf(UtensilioFamilyType(family))));
}
UtensilioDAO::Sprite UtensilioDAO::GetUtensiliosImage(const Cocina_utensilio_data& utensilio) {
    return AssetsLoader::Instance().GetImage("Store/Cocina/" + utensilio.Image).sprite;
}
UtensilioDAO::Sprite UtensilioDAO::getUtensilioIcon(std::int64_t id) {
    const Row tool = GetUtensilio(id);
    return tool ? GetUtensiliosImage(*tool) : nullptr;
}
UtensilioDAO::Sprite UtensilioDAO::getUtensilioUsoIcon(int use) {
    return Icon(platform::NameOf(UtensilioUso(use)));
}
std::int64_t UtensilioDAO::GetUtensilioGastronomiaAdecuation(const Cocina_utensilio_data& utensilio,
                                                             std::int64_t gastronomy) {
    for (const auto* row : DAOExcel::Cocina_utensilio_gastronomia_adecuacion->fill())
        if (row->Id_familia == utensilio.Id_family && row->Id_gastronomia == gastronomy)
            return row->Adecuacion;
    return 0;
}

// ---- What the player owns.

PuchaseState UtensilioDAO::IsUtensilioOwnedState(std::int64_t id) {
    const auto owned = DAOExcel::Cocina_utensilio_owned->getById_utensilio(id);
    return owned ? PuchaseState(owned->Purchase_state) : PuchaseState::NotOwned;
}
static bool IsIn(const Cocina_utensilio_data& tool, PuchaseState state) {
    return UtensilioDAO::IsUtensilioOwnedState(std::int64_t(tool.Id)) == state;
}
UtensilioDAO::Rows UtensilioDAO::GetOwnedUtensilios() {
    return Those([](const Cocina_utensilio_data& tool) { return IsIn(tool, PuchaseState::Purchased); });
}
UtensilioDAO::Rows UtensilioDAO::GetAllOwnedUtensilios() {
    return Those(IsOwned);
}
UtensilioDAO::Rows UtensilioDAO::GetPhysicalOwnedUtensilios(PuchaseState state) {
    return ToolLine::InPlace(Those([&](const Cocina_utensilio_data& tool) { return IsIn(tool, state); }));
}
UtensilioDAO::Rows UtensilioDAO::GetALLNotOwnedUtensilios() {
    return Those([](const Cocina_utensilio_data& tool) { return !IsOwned(tool); });
}
UtensilioDAO::Rows UtensilioDAO::GetActiveNotOwnedUtensilios() {
    return Those([](const Cocina_utensilio_data& tool) { return !IsOwned(tool) && IsReached(tool); });
}
std::int64_t UtensilioDAO::GetDeskLevel() {
    std::int64_t best = 0;
    for (const Cocina_utensilio_data* tool : GetOwnedUtensilios())
        if (tool->Id_family == std::int64_t(UtensilioFamilyType::ChefDesk))
            best = std::max(best, std::int64_t(tool->Id));
    return best;
}
void UtensilioDAO::PurchaseUtensilio(const Cocina_utensilio_data& utensilio) {
    if (IsOwned(utensilio)) return;
    Cocina_utensilio_owned* row = DAOExcel::Cocina_utensilio_owned->New();
    row->Id_utensilio = utensilio.Id;
    row->Purchase_state = std::int64_t(PuchaseState::Delivering);
    row->Id_group = 1;
    row->Save();
}
void UtensilioDAO::SetUtensilioOwnedState(std::int64_t id, PuchaseState state) {
    for (Cocina_utensilio_owned* owned : DAOExcel::Cocina_utensilio_owned->fill())
        if (owned->Id_utensilio == id) owned->Purchase_state = std::int64_t(state);
}
void UtensilioDAO::SetUtensilioCompleted(std::int64_t id) {
    SetUtensilioOwnedState(id, PuchaseState::Purchased);
}

// ---- The skills that a tool improves.

UtensilioDAO::Skills UtensilioDAO::getUtensilioSkillsBonus(std::int64_t id) {
    Skills skills;
    for (const DAO::Cocina_utensilio_skill* skill : DAOExcel::Cocina_utensilio_skill->fill())
        if (skill->Id_utensilio == id) skills.push_back(skill);
    return skills;
}
UtensilioDAO::Rows UtensilioDAO::GetSkillUtensilios(std::int64_t skill) {
    return Those([&](const Cocina_utensilio_data& tool) {
        return std::ranges::count(getUtensilioSkillsBonus(std::int64_t(tool.Id)), skill,
                                  &DAO::Cocina_utensilio_skill::Id_skill) > 0;
    });
}
float UtensilioDAO::getBestVidstarSkillFromUtensilio(std::int64_t id) {
    float best = 0;
    const platform::Ref<Engine> engine = Engine::Get();
    for (const DAO::Cocina_utensilio_skill* bonus : getUtensilioSkillsBonus(id))
        if (const auto skill =
                engine ? VidstarSkillDAO::getVidstarSkill(engine->vidstar->GetID(), int(bonus->Id_skill))
                       : nullptr)
            best = std::max(best, skill->Skill_amount + float(bonus->Skill_bonus));
    return best > 0 ? best : 1;
}
std::string UtensilioDAO::GetSkillName(std::int64_t skill) {
    return LocaleManager::getLiteral(platform::Join("cook_skill_", skill < 10 ? "0" : "", skill));
}
UtensilioDAO::Sprite UtensilioDAO::getSkillIcon(std::int64_t skill) {
    return Icon(platform::NameOf(VidstarSkillDAO::SkillType(skill)));
}
