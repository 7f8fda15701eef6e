#include "ui/info/profile/UIMyInfoScreenSpecific.h"

#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Vidstar_skill.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarSkillDAO.h"
#include "ui/widgets/UICustomBar.h"

using namespace platform;

COMPONENT(UIMyInfoScreenSpecific, rowTemplate, BoxSkillsGO, boxDestacado, imageDestacado, textDestacado)

namespace {

// The tools that improve this skill, but only the first of each family.
UtensilioDAO::Rows IconosUtensilioSkills(std::int64_t skill) {
    UtensilioDAO::Rows tools = UtensilioDAO::GetSkillUtensilios(skill);
    std::set<std::int64_t> families;
    std::erase_if(tools, [&](const DAO::Cocina_utensilio_data* tool) {
        return !families.insert(tool->Id_family).second;
    });
    return tools;
}

void FillRow(const SceneObject& row, const DAO::Vidstar_skill& skill, bool isMusic) {
    UICustomBar& bar = row.NeedComponent<UICustomBar>();
    bar.SetPercent(skill.Skill_amount, float(skill.Skill_cap));
    if (skill.Skill_amount >= VidstarSkillDAO::getSkillHouseCap()) bar.EnableBarMax();
    row.Need("Skill").NeedComponent<Label>().text = isMusic
                                                        ? InstrumentDAO::GetFamilyName(int(skill.Skill_type))
                                                        : UtensilioDAO::GetSkillName(skill.Skill_type);
    row.Need("Sign").NeedComponent<Image>().picture =
        isMusic ? InstrumentDAO::GetFamilyImage(int(skill.Skill_type))
                : UtensilioDAO::getSkillIcon(skill.Skill_type);
    const UtensilioDAO::Rows tools = isMusic ? UtensilioDAO::Rows() : IconosUtensilioSkills(skill.Skill_type);
    for (std::size_t i = 0; i < bar.skillAffectIcon.size(); ++i) {
        const Ref<Image>& icon = bar.skillAffectIcon[i];
        icon->picture = i < tools.size() ? UtensilioDAO::getUtensilioIcon(tools[i]->Id) : nullptr;
        Show(icon, icon->picture.Get() != nullptr);
        if (i < tools.size()) icon->tooltip = UtensilioDAO::GetFamilyLiteralName(tools[i]->Id_family);
    }
}

}  // namespace

void UIMyInfoScreenSpecific::initialize(const VidstarController& vidstar) {
    const bool isMusic = Engine::GetChannelType() == ChannelType::Music;
    const VidstarSkillDAO::Skills skills = VidstarSkillDAO::getAllVidstarSkills(vidstar.GetID());
    const auto& rows = BoxSkillsGO->GetChildren();
    while (rows.size() < skills.size()) World::Get().Instantiate(rowTemplate, BoxSkillsGO.Get());
    for (std::size_t i = 0; i < rows.size(); ++i) {
        rows[i]->SetActive(i < skills.size());
        if (i < skills.size()) FillRow(*rows[i], *skills[i], isMusic);
    }

    Show(boxDestacado, isMusic && !skills.empty());
    if (!boxDestacado->IsActiveSelf()) return;
    const std::int64_t family = &vidstar == Engine::Get()->vidstar.get()
                                    ? InstrumentDAO::getFavouriteInstrumentFamily()
                                    : VidstarSkillDAO::getBestSkill(skills)->Skill_type;
    textDestacado->text = InstrumentDAO::GetFamilyName(int(family));
    imageDestacado->picture = InstrumentDAO::GetFamilyImage(int(family));
}
