#include "ui/info/profile/SkillBars.h"

#include "data/tables/Collaborator_contract.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "ui/info/profile/VideoSkills.h"
#include "ui/widgets/UICustomBar.h"

using namespace platform;

COMPONENT(SkillBars, rowTemplate)

void SkillBars::Fill(const VidstarController& vidstar, bool asTeammate) {
    const Engine& engine = *Engine::Get();
    const Collaborators& team = *engine.collaborators;
    const bool isHired = asTeammate && team.GetContract(vidstar.GetID());
    const float limit = isHired && vidstar.mainLevel >= engine.vidstar->mainLevel ? 0 : 100;
    for (std::size_t i = 0; i < videoSkills.size(); ++i) {
        const VideoSkill& skill = videoSkills[i];
        if (GetObject().GetChildren().size() == i) World::Get().Instantiate(rowTemplate, &GetObject());
        const SceneObject& row = *GetObject().GetChildren()[i];
        row.FindComponent<Icon>()->icon = std::string(skill.icon);
        row.Need("Skill").NeedComponent<Label>().text = LocaleManager::getLiteral(skill.name);
        UICustomBar& bar = row.NeedComponent<UICustomBar>();
        bar.imgBlue->fill = skill.fill;
        const float value = (vidstar.*skill.level)();
        bar.SetSkillPercent(value);
        if (value >= limit) bar.EnableBarMax();
        if (isHired)
            bar.ShowExtraPointsCollaborator(float(team.GetPercentageSkillChange(vidstar.GetID())) / 100,
                                            int(team.GetCollaboratorMood(vidstar.GetID())));
    }
}
