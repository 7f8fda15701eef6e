/*
 * Shows one network member as a list row and opens that person's profile on a click. Fill looks up
 * the person and the channel by the ids in the member record and keeps the person, which the click
 * handler uses later.
 */
#include "ui/channel/UIBoxMember.h"

#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Network_user.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Counter.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ListRow.h"
#include "platform/ui/widgets/Portrait.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/UIController.h"
#include "ui/widgets/Faces.h"

using namespace platform;

COMPONENT(UIBoxMember, number, nombre, channelName, numViews, numSubs, avatar)

void UIBoxMember::Awake() {
    Listen(GetObject().NeedComponent<ListRow>().clicked, [this] { ButtonVerPerfil(); });
}

void UIBoxMember::Fill(int num, const DAO::Network_user& user) {
    vidstar = VidstarDAO::GetVidstarController(user.Id_vidstar);
    const DAO::Channel* channel = DAO::DAOExcel::Channel->getByid(user.Id_channel);
    // The row of the player's own character is marked as chosen.
    GetObject().NeedComponent<ListRow>().isChosen = vidstar == Engine::Get()->vidstar.get();
    number->text = Join(num);
    // Either lookup may find nothing; the row then shows an empty name instead of failing.
    nombre->text = vidstar ? vidstar->name() : "";
    channelName->text = channel ? channel->Name : "";
    numViews->text = LocaleManager::formatNumber(user.Month_views);
    numSubs->text = LocaleManager::formatNumber(user.Month_subs);
    ShowFace(*avatar, vidstar.Get());
}

void UIBoxMember::ButtonVerPerfil() {
    // A row without a known person ignores the click.
    if (vidstar) UIController::instance->ShowProfile(vidstar.Get());
}
