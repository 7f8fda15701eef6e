#include "world/effects/collaboratorsMoodText.h"

#include "data/tables/Friend_data.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Label.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"

using namespace platform;

COMPONENT(collaboratorsMoodText)

void collaboratorsMoodText::Update() {
    const Ref<Engine> engine = Engine::Get();
    DAO::Friend_data* const other = engine ? engine->vidstar->currentFriendInteraction : nullptr;
    if (!other || !engine->collaborators->IsCollaborator(other->Vidstar)) return;
    friendInteracting = other;
    SetCollaboratorMoodText();
}

void collaboratorsMoodText::SetCollaboratorMoodText() {
    actualname = Engine::Get()->collaborators->GetMoodLiteral(
        *VidstarDAO::GetVidstarController(friendInteracting->Vidstar));
    GetObject().NeedComponent<Label>().text = actualname;
}
