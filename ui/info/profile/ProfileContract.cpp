#include "ui/info/profile/ProfileContract.h"

#include "data/DAOExcel.h"
#include "data/tables/Collaborator_contract.h"
#include "data/tables/Collaborator_keys.h"
#include "data/tables/Collaborator_performance_feedback.h"
#include "data/tables/Friend_data.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/people/FriendData.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/info/profile/UIMyInfoRelation.h"
#include "ui/widgets/Moods.h"

using namespace platform;

COMPONENT(ProfileContract, goRelationNormal, goRelationColab, goContrato, textContractAlert,
          textSalaryContract, colabContractDurationText, colabRelationMoodText, colabRelationVideos,
          colabRelationNumber, verContratoButton, RelationImage, colabRelationImageFill)

static constexpr int firstHouseWithTeam = 2;

void ProfileContract::Fill(VidstarController& vidstar) {
    const DAO::Friend_data* row = FriendData::GetByVidstar(vidstar.GetID());
    const auto relation = row ? EFriendRelation(row->Relation) : EFriendRelation::Unknown;
    const bool isTeammate = relation == EFriendRelation::Colaborator;
    Show(goRelationNormal, !isTeammate);
    Show(goRelationColab, isTeammate);
    if (isTeammate)
        FillMood(vidstar, row->Level);
    else
        goRelationNormal->SetRelation(vidstar);

    const std::string_view refusal =
        Engine::Get()->current_house < firstHouseWithTeam    ? "_no_contratar_colaboradores"
        : !isTeammate && relation != EFriendRelation::Friend ? "_no_puedes_contratar"
                                                             : "";
    textContractAlert->text = LocaleManager::getLiteral(refusal);
    Show(textContractAlert, !refusal.empty());
    Show(goContrato, refusal.empty());
    if (refusal.empty()) FillTerms(vidstar);
}

void ProfileContract::FillMood(const VidstarController& vidstar, float points) {
    const Collaborators& team = *Engine::Get()->collaborators;
    const MoodLook mood = LookOf(team.GetCollaboratorMood(vidstar.GetID()));
    const float part =
        points / float(DAO::DAOExcel::Collaborator_keys->collaborator_maximum_mood_points->Value);
    colabRelationMoodText->text = team.GetMoodLiteral(vidstar);
    colabRelationNumber->text = LocaleManager::Percent(LocaleManager::formatNumber(part * 100, 0));
    colabRelationImageFill->value = part;
    colabRelationImageFill->fill = mood.tone;
    RelationImage->icon = std::string(mood.icon);
    const auto feedback = team.GetPerformanceFeedback(vidstar.mainLevel);
    colabRelationVideos->text =
        feedback ? LocaleManager::getLiteral("_manage_collab_performance_desc", "VideosCapPerWeek",
                                             Join(feedback->Videos_week))
                 : "";
}

void ProfileContract::FillTerms(const VidstarController& vidstar) {
    const Engine& engine = *Engine::Get();
    const Collaborators& team = *engine.collaborators;
    const bool isMember = team.IsCollaborator(vidstar.GetID());
    const auto contract = isMember ? team.GetContract(vidstar.GetID()) : nullptr;
    const float salary = contract ? contract->Salary : team.GetCollaboratorSalary(vidstar.GetID());
    verContratoButton->text =
        LocaleManager::getLiteral(isMember ? "_gestionar_contrato" : "_manage_collab_contract_button");
    textSalaryContract->text =
        isMember && !contract
            ? ""
            : LocaleManager::getLiteral("_salary_per_week_", "money", LocaleManager::formatMoney(salary, 0));
    colabContractDurationText->text = contract ? Collaborators::TimeLeft(*contract) : "";
}
