#include "ui/channel/UIChannelSectionCompanies.h"

#include "data/tables/Company.h"
#include "data/tables/Company_data.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Portrait.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "platform/ui/widgets/VirtualList.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/IngredienteDAO.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/channel/UICompanyItem.h"
#include "ui/widgets/AllowUnless.h"
#include "ui/widgets/Faces.h"

using namespace platform;
using Action = CompanyDAO::CompanyAction;
using CompanyType = CompanyDAO::CompanyType;

COMPONENT(UIChannelSectionCompanies, listContent, boxProfile, boxEmptyProfile, companyName, companyType,
          representanteName, rank, nextRank, companyIcon, companyTypeIcon, avatar, sliderValue, Textos,
          goodTexts, badTexts, minds, collectReward)

namespace {

constexpr Action liked[] = {Action::RecordVideo, Action::MinigameModa,  Action::InterviewNPC,
                            Action::AcceptOrder, Action::AssistToEvent, Action::CompetencyRefuseOrder};
constexpr Action minded[] = {Action::RefuseOrder, Action::RefuseEvent, Action::CompetencyAcceptOrder,
                             Action::CompetencyMinigameModa};
bool IsAboutRival(Action action) {
    return action == Action::CompetencyRefuseOrder || action == Action::CompetencyAcceptOrder ||
           action == Action::CompetencyMinigameModa;
}

bool HasShop(CompanyType type) {
    using enum CompanyDAO::CompanyType;
    return type == Record || type == Consoles || type == Utensilios || type == Ingredientes;
}

bool IsKnown(const DAO::Company_data* company) {
    return CompanyDAO::getUnlockedCompanyById(company->Id)->Unlocked == 1;
}

void SendPresent(const DAO::Company_data& company) {
    const auto type = CompanyType(company.Company_type);
    switch (Engine::GetChannelType()) {
        case ChannelType::Gaming:
            GamingGameLibraryDAO::SendCompanyPresent(company.Id);
            break;
        case ChannelType::Music:
            MusicLibraryDAO::SendCompanyPresent(company.Id);
            break;
        case ChannelType::Moda:
            ModaLibraryDAO::sendCompanyPresentModaSet(company.Id);
            break;
        case ChannelType::Cocina:
            if (type == CompanyType::Ingredientes) IngredienteDAO::sendCompanyPresentIngredient(company.Id);
            if (type == CompanyType::Utensilios || type == CompanyType::Recetas)
                CocinaLibraryDAO::sendCompanyPresentReceta(company.Id);
            break;
        default:
            break;
    }
}

}  // namespace

void UIChannelSectionCompanies::Awake() {
    Listen(collectReward->clicked, [this] { OnClickCollectReward(); });
}

void UIChannelSectionCompanies::FillData(DAO::Channel&) {
    const CompanyDAO::DesignRows& companies = CompanyDAO::Companies();
    listContent->Show(int(companies.size()), [this](int index, SceneObject& row) {
        row.NeedComponent<UICompanyItem>().initialize(*this, *CompanyDAO::Companies()[std::size_t(index)],
                                                      index);
    });
    auto wanted =
        std::ranges::find(companies, std::exchange(companyNameToOpen, {}), &DAO::Company_data::Name);
    if (wanted == companies.end()) wanted = std::ranges::find_if(companies, IsKnown);
    SelectCompany(wanted == companies.end() ? -1 : int(wanted - companies.begin()));
    listContent->ScrollToRow(std::max(indexSelected, 0));
}

void UIChannelSectionCompanies::SelectCompany(int index) {
    indexSelected = index;
    for (int row = 0; row < std::ssize(CompanyDAO::Companies()); ++row)
        if (const SceneObject* shown = listContent->GetRow(row))
            shown->NeedComponent<UICompanyItem>().initialize(*this,
                                                             *CompanyDAO::Companies()[std::size_t(row)], row);
    companyDataSelected = index < 0 ? nullptr : CompanyDAO::Companies()[std::size_t(index)];
    const bool isKnown = companyDataSelected && IsKnown(companyDataSelected);
    Show(boxProfile, isKnown);
    Show(boxEmptyProfile, !isKnown);
    if (!isKnown) return;
    FillProfile();
    FillRank();
    FillActions();
}

void UIChannelSectionCompanies::FillProfile() {
    const DAO::Company_data& company = *companyDataSelected;
    const Ref<VidstarController> contact = CompanyDAO::GetVidstarControlerCompany(company.Id);
    ShowFace(*avatar, contact.Get());
    representanteName->text =
        LocaleManager::getLiteral("sponsor_contact", "name", contact ? contact->name() : "");
    companyName->text = CompanyDAO::GetCompanyName(&company);
    companyIcon->picture = CompanyDAO::GetCompanyImage(&company);
    companyType->text =
        LocaleManager::getLiteral(Join("_company_type_", NameOf(CompanyType(company.Company_type))));
    companyTypeIcon->picture = CompanyDAO::GetCompanyTypeImage(company);
}

void UIChannelSectionCompanies::FillRank() {
    const DAO::Company& own = *CompanyDAO::getUnlockedCompanyById(companyDataSelected->Id);
    const int level = CompanyDAO::getCompanyLevel(companyDataSelected->Id);
    rank->text = Join(LocaleManager::getLiteral("rank"), " ", level);
    nextRank->text = Join(own.Affinity, "/", CompanyDAO::maxAffinity);
    sliderValue->value = float(own.Affinity) / CompanyDAO::maxAffinity;
    const bool isCheaper = HasShop(CompanyType(companyDataSelected->Company_type));
    Textos[1]->GetObject().Need("Advantage").NeedComponent<Label>().text =
        LocaleManager::getLiteral(isCheaper ? "sponsor_rank_2" : "sponsor_rank_2_no_shop");
    for (int k = 0; k < std::ssize(Textos); ++k) Textos[std::size_t(k)]->alpha = level > k ? 1 : .4f;
    AllowUnless(*collectReward, level < CompanyDAO::levelOfPresents
                                    ? Refusal{"refused_present_rank", Join(CompanyDAO::levelOfPresents)}
                                    : RefuseIf(own.Present_collected, "refused_present_taken"));
    collectReward->isLocked = level < CompanyDAO::levelOfPresents;
    collectReward->text =
        own.Present_collected && level >= CompanyDAO::levelOfPresents
            ? LocaleManager::getLiteral("return_at_day", "day", Join(companyDataSelected->Delivery_delay))
            : LocaleManager::getLiteral("collect_present");
}

// Lists the actions to which this company reacts, without empty lines between them.
void UIChannelSectionCompanies::FillActions() {
    const auto trade = CompanyType(companyDataSelected->Company_type);
    const std::string rival = CompanyDAO::GetCompanyName(companyDataSelected->Id_competency);
    const auto write = [&](const std::vector<Ref<Label>>& lines, std::span<const Action> actions) {
        auto line = lines.begin();
        for (const Action action : actions)
            if (CompanyDAO::HearsOf(trade, action) && !(IsAboutRival(action) && rival.empty()))
                (*line++)->text = LocaleManager::getLiteral(
                    CompanyDAO::companyActionLiterals[std::size_t(action)], "companyName", rival);
        for (auto shown = lines.begin(); shown != lines.end(); ++shown) Show(*shown, shown < line);
        return line != lines.begin();
    };
    write(goodTexts, liked);
    Show(minds, write(badTexts, minded));
}

void UIChannelSectionCompanies::OnClickCollectReward() {
    SendPresent(*companyDataSelected);
    FillRank();
}
