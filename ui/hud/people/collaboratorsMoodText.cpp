#include "ui/hud/people/collaboratorsMoodText.h"

#include "data/tables/Friend_data.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Label.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"

COMPONENT(collaboratorsMoodText)

// Shows the mood of the team member to whom the player is talking. For other people, the text is empty.
void collaboratorsMoodText::Update() {
    const auto engine = Engine::Get();
    if (!engine) return;
    const VidstarController& player = *engine->vidstar;
    const DAO::Friend_data* const other = player.action() == VidstarAction::ChatingFriend
                                              ? player.futureFriendChat
                                              : player.currentFriendInteraction;
    if (!other) return;
    const Collaborators& team = *engine->collaborators;
    const int mood = team.IsCollaborator(other->Vidstar) ? int(team.GetCollaboratorMood(other->Vidstar)) : -1;
    if (mood == shown_ && other->Vidstar == shownOf_) return;
    shownOf_ = other->Vidstar;
    shown_ = mood;
    auto& line = GetObject().NeedComponent<platform::Label>();
    line.text = mood < 0 ? "" : team.GetMoodLiteral(*VidstarDAO::GetVidstarController(other->Vidstar));
    line.floating = mood < 0;  // or the empty line would take room in the box
}
