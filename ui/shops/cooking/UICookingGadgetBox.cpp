#include "ui/shops/cooking/UICookingGadgetBox.h"

#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Cocina_utensilio_skill.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"
#include "simulation/shops/Discounts.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/ToolLine.h"
#include "simulation/shops/cooking/UtensilioDAO.h"

using namespace platform;

COMPONENT_FROM(UICookingGadgetBox, UIGenericShopItemBox, useImage, skillsGO, skillsImages, skillsBonus)

void UICookingGadgetBox::Fill(const DAO::Cocina_utensilio_data& tool) {
    Show(UtensilioDAO::GetUtensilioName(tool.Id), UtensilioDAO::GetUtensiliosImage(tool));
    const bool isDesk = tool.Id_family == int(UtensilioDAO::UtensilioFamilyType::ChefDesk);
    platform::Show(useImage, !isDesk);
    if (!isDesk) useImage->picture = UtensilioDAO::getUtensilioUsoIcon(int(tool.Tipo_uso));
    const UtensilioDAO::Skills skills = UtensilioDAO::getUtensilioSkillsBonus(tool.Id);
    for (std::size_t i = 0; i < skillsGO.size(); ++i) {
        const bool helps = i < skills.size() && skills[i]->Skill_bonus > 0;
        skillsGO[i]->SetActive(helps);
        if (!helps) continue;
        skillsBonus[i]->text = Join("+", skills[i]->Skill_bonus);
        skillsImages[i]->picture = UtensilioDAO::getSkillIcon(skills[i]->Id_skill);
        skillsGO[i]->NeedComponent<Widget>().tooltip = UtensilioDAO::GetSkillName(skills[i]->Id_skill);
    }
    SetPrice(Discounts::PriceOf(tool));
    tool_ = &tool;
    ShowOwnership();
}

void UICookingGadgetBox::ShowOwnership() {
    const DAO::Cocina_utensilio_data& tool = *tool_;
    const PuchaseState state = UtensilioDAO::IsUtensilioOwnedState(tool.Id);
    const auto inUse = UtensilioDAO::GetPhysicalOwnedUtensilios(PuchaseState::Purchased);
    const bool isForSale = state == PuchaseState::NotOwned,
               lacksDesk = isForSale && UtensilioDAO::GetDeskLevel() < tool.Min_cooking_desk;
    const auto* const leaves = lacksDesk ? nullptr : ToolLine::ReplacedBy(tool, inUse);
    ShowPurchaseOfTool(state,
                       ToolLine::HasBetter(tool, isForSale ? UtensilioDAO::GetAllOwnedUtensilios() : inUse),
                       leaves ? UtensilioDAO::GetUtensilioName(leaves->Id) : "");
    Require(lacksDesk ? UtensilioDAO::GetUtensilioName(tool.Min_cooking_desk) : "");
    if (lacksDesk) button->interactable = true;  // a click explains what is missing
}
