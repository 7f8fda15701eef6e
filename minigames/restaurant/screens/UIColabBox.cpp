#include "minigames/restaurant/screens/UIColabBox.h"

#include "data/tables/Vidstar_skill.h"
#include "minigames/restaurant/screens/RestaurantLook.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Portrait.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/vidstar/VidstarSkillDAO.h"
#include "ui/widgets/Faces.h"

using namespace platform;

COMPONENT_FROM(UIColabBox, ListRow, colabIcon, skillIcon, skillLevel, skillBar)

void UIColabBox::init(VidstarController& colab, const BaseGameData::ToolData& toolInfo) {
    ShowFace(*colabIcon, &colab);
    title = RestaurantLook::NameAndLevelOf(colab);
    text = UtensilioDAO::GetSkillName(toolInfo.IdTechnique);
    skillIcon->picture = UtensilioDAO::getSkillIcon(toolInfo.IdTechnique);
    const auto skill = VidstarSkillDAO::getVidstarSkill(colab.GetID(), toolInfo.IdTechnique);
    const float amount = skill ? skill->Skill_amount : 0;
    skillLevel->text = Join(int(amount));
    skillBar->value = skill && amount >= skill->Skill_cap ? 1 : amount - std::floor(amount);
}
