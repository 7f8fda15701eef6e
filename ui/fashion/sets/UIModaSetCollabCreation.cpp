#include "ui/fashion/sets/UIModaSetCollabCreation.h"

#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Moda_brand.h"
#include "data/tables/Moda_set.h"
#include "platform/core/Text.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Portrait.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Purse.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/market/CourseType.h"
#include "simulation/market/Courses.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaSeason.h"
#include "simulation/shops/fashion/ModaSetCreatorDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "simulation/vidstar/FinishedWork.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/fashion/sets/UIModaSetCollabCreation_ToggleGroup.h"
#include "ui/framework/UIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/widgets/TooDear.h"

using namespace platform;
using Group = UIModaSetCollabCreation_ToggleGroup;

COMPONENT_FROM(UIModaSetCollabCreation, UIWindowScreen, createButton, styleGroup, brandGroup, seasonGroup,
               budgetGroup, clothGroup, title, styleCostDisplay, budgetCostDisplay, clothsCostDisplay,
               currentMoneyDisplay, portrait)

void UIModaSetCollabCreation::Awake() {
    Listen(createButton->clicked, [this] { OnButonCreate(); });
}

void UIModaSetCollabCreation::FillData() {
    playerCreator = Given<OutfitToOrder>().playerCreator;
    VidstarController& designer = *playerCreator->vidstar;
    title->text = LocaleManager::getLiteral("outfit_order", "name", designer.name());
    UIController::instance->GetPhoto(&designer, [on = portrait](auto face) {
        if (on) on->picture = std::move(face);
    });
    currentMoneyDisplay->text = LocaleManager::getLiteral("outfit_order_money", "money",
                                                          LocaleManager::Dollars(Engine::Get()->Money()));
    FillGroups();
    BeginWork();
    UpdateCostValues();
    ListenToKey(InputEventManager::OnAlt1, [this] { createButton->Click(); });
}

void UIModaSetCollabCreation::FillGroups() {
    using enum ClothType;
    const auto tell = [this] { UpdateCostValues(); };
    std::vector<Group::Wish> styles, brands, seasons, budgets, clothes;
    for (int style = int(ModaStyle::Basic); style <= int(ModaStyle::Costume); ++style)
        styles.push_back({style, ModaLibraryDAO::GetStyleName(ModaStyle(style)), "",
                          ModaLibraryDAO::GetStyleIcon(ModaStyle(style))});
    for (const DAO::Moda_brand* brand : DAO::DAOExcel::Moda_brand->fill())
        brands.push_back({int(brand->Id), CompanyDAO::GetCompanyName(brand->Id), "",
                          CompanyDAO::GetCompanyImage(brand->Id)});
    for (const ModaSeason season : {ModaSeason::Winter, ModaSeason::MidSeason, ModaSeason::Summer})
        seasons.push_back(
            {int(season), ModaLibraryDAO::getSeasonName(season), "", ModaLibraryDAO::getSeasonIcon(season)});
    for (int tier = 0; tier < 3; ++tier)
        budgets.push_back({tier, LocaleManager::getLiteral(Join("outfit_budget_", tier)), "money"});
    for (const ClothType place : {torso, legs, shoes, jacket, hat, glasses, neck, piercing})
        clothes.push_back({int(place), LocaleManager::getLiteral(Join("name_", NameOf(place))),
                           Join("wear_", NameOf(place))});
    styleGroup->Init(styles, tell);
    brandGroup->Init(brands, tell);
    seasonGroup->Init(seasons, tell);
    budgetGroup->Init(budgets, tell);
    clothGroup->Init(clothes, tell);
}

// In the tutorial, the outfit is free.
void UIModaSetCollabCreation::UpdateCostValues() {
    const auto& balance = *DAO::DAOExcel::Game_balance;
    const std::vector<int> budget = budgetGroup->GetSelectedValues();
    const int tier = budget.empty() ? 0 : budget.front();
    const std::int64_t tiers[] = {balance.moda_collab_cost_budget_low->Value,
                                  balance.moda_collab_cost_budget_mid->Value,
                                  balance.moda_collab_cost_budget_high->Value};
    const float share = Tutorial::IsRunning() ? 0 : 1;
    const float styleCost = share * float(std::ssize(styleGroup->GetSelectedValues()) *
                                          balance.moda_collab_cost_per_style->Value),
                clothsCost = share * float(std::ssize(clothGroup->GetSelectedValues()) *
                                           balance.moda_collab_cost_per_cloth->Value),
                budgetCost = share * float(tiers[tier]);
    cost_ = styleCost + clothsCost + budgetCost;
    styleCostDisplay->text = LocaleManager::Dollars(styleCost);
    clothsCostDisplay->text = LocaleManager::Dollars(clothsCost);
    budgetCostDisplay->text = LocaleManager::Dollars(budgetCost);
    createButton->text = LocaleManager::Dollars(cost_);
    SetTooDear(*createButton, !CanPay(cost_));
}

bool UIModaSetCollabCreation::IsComplete() const {
    return std::ranges::none_of(std::array{styleGroup, brandGroup, seasonGroup, budgetGroup, clothGroup},
                                [](const auto& group) { return group->GetSelectedValues().empty(); });
}

void UIModaSetCollabCreation::OnButonCreate() {
    if (!IsComplete()) return Ui::ShowAlertPopup(LocaleManager::getLiteral("outfit_order_incomplete"));
    VidstarController& designer = *playerCreator->vidstar;
    ModaSetCreatorDAO::Order order;
    for (const int style : styleGroup->GetSelectedValues()) order.styles.push_back(ModaStyle(style));
    for (const int brand : brandGroup->GetSelectedValues()) order.brands.push_back(brand);
    for (const int place : clothGroup->GetSelectedValues()) order.clothes.push_back(ClothType(place));
    order.season = ModaSeason(seasonGroup->GetSelectedValues().front());
    order.price = budgetGroup->GetSelectedValues().front();
    if (const int course = Engine::Get()->courses->GetBestModaSetCourseCompleted(designer.GetID()))
        order.courseLevel = course - int(CourseType::CrearModaSet_bas) + 1;
    if (!ModaSetCreatorDAO::OrderFrom(designer, order, cost_))
        return Ui::ShowAlertPopup(LocaleManager::getLiteral("_shop_no_money_desc"));
    StartCreation();
}

void UIModaSetCollabCreation::StartCreation() {
    playerCreator->CancelAllOrders();
    playerCreator->ChangeState(EPlayerStates::PS_Idle);
    playerCreator->EnqueueAction({EOrderActions::OA_CreateModaSetAuto, *playerCreator});
    const LocaleManager::Labels names{{"name", Engine::Get()->vidstar->name()},
                                      {"collab_name", playerCreator->vidstar->name()}};
    Ui::Say({.title = LocaleManager::getLiteral("_moda_collaborator_go_shopping_title", names),
             .text = LocaleManager::getLiteral("_moda_collaborator_go_shopping_text", names),
             .face = playerCreator->vidstar.Get()});
    Tutorial::CompleteObjective(EObjective::SeleccionarColaborador_ModaCreate);
    Out({});
}

void UIModaSetCollabCreation::OnButtonClose() {
    if (Tutorial::IsRunning()) return Tutorial::RemindOfTask();
    UIWindowScreen::OnButtonClose();
}

std::string UIModaSetCollabCreation::Work() const {
    std::string wishes;
    for (const auto& group : {styleGroup, brandGroup, seasonGroup, budgetGroup, clothGroup}) {
        wishes += '|';
        for (const int value : group->GetSelectedValues()) wishes += Join(value, ' ');
    }
    return wishes;
}
