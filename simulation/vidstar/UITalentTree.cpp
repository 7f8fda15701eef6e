#include "simulation/vidstar/UITalentTree.h"

#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Label.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/Talent.h"
#include "simulation/vidstar/TalentTree.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "simulation/vidstar/UITalent.h"
#include "simulation/vidstar/VidstarController.h"

COMPONENT(UITalentTree, talentPoints, talentBoxes, padboxActivesAction)

void UITalentTree::OnEnable() {
    UpdateData();
}

void UITalentTree::UpdateData() {
    const auto engine = Engine::Get();
    if (talentPoints) talentPoints->text = platform::Join(engine->vidstar->talentPoints);
    if (TalentTree* tree = engine->talentController->talentTree.get())
        for (auto& [type, talent] : tree->talentsData)
            for (const auto& box : talentBoxes)
                if (box && box->talentID == talent.id) {
                    box->UpdateData(&talent, padboxActivesAction);
                    box->SetRankUp([this](Talent& wanted) { rankUp(wanted); });
                }
    if (LastTalentHovered) LastTalentHovered->OnButtonOpenInfo();
}

void UITalentTree::rankUp(Talent& talent) {
    if (Engine::Get()->talentController->rankUp(talent.id, false)) UpdateData();
}

void UITalentTree::UpdateLastTalenthovered(platform::Ref<UITalent> hovered) {
    LastTalentHovered = std::move(hovered);
}
