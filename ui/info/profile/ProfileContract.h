// On somebody else's profile: how the player stands with them, and what working together costs or would cost.
#pragma once
#include <string>
#include <vector>

#include "platform/scene/Component.h"
#include "platform/ui/Style.h"

namespace platform {
class Button;
class Icon;
class Label;
class ProgressBar;
}  // namespace platform
class UIMyInfoRelation;
class VidstarController;

class ProfileContract : public platform::Component {
public:
    void Fill(VidstarController& vidstar);

    // ---- Set by its template.
    platform::Ref<UIMyInfoRelation> goRelationNormal;
    platform::Ref<platform::SceneObject> goRelationColab, goContrato;
    platform::Ref<platform::Label> textContractAlert, textSalaryContract, colabContractDurationText,
        colabRelationMoodText, colabRelationVideos, colabRelationNumber;
    platform::Ref<platform::Button> verContratoButton;
    platform::Ref<platform::Icon> RelationImage;
    platform::Ref<platform::ProgressBar> colabRelationImageFill;

private:
    void FillMood(const VidstarController& vidstar, float points);
    void FillTerms(const VidstarController& vidstar);
};
