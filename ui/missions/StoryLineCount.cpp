#include "ui/missions/StoryLineCount.h"

#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Game_balance_narrativa.h"
#include "data/tables/Player_dataQueries.h"
#include "services/startup/Loader.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/HouseData.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/ObjectivePrice.h"
#include "simulation/stories/EventDAO.h"

static std::int64_t SubscribersToPass() {
    const DAO::Channel* const own = ChannelDAO::getChannel();
    for (const DAO::Channel* channel : ChannelDAO::GetBestChannelsList(0, 2))
        if (channel != own) return channel->Subscribers + 1;
    return 1;
}

static std::optional<StoryLineCount> MoneyFor(EObjetivo objective) {
    const auto price = std::int64_t(ObjectivePrice::ToSaveUp(objective));
    const bool isPaid = Loader::HouseChangePending;
    if (price <= 0) return std::nullopt;
    return {{isPaid ? price : std::int64_t(Engine::Get()->Money()), price, true}};
}

std::optional<StoryLineCount> CountOf(EObjetivo objective) {
    const Narrativa& story = *Engine::Get()->narrativa;
    const auto& balance = *DAO::DAOExcel::Game_balance_narrativa;
    const auto dayOfNewComputer = [&] { return story.GetDateOfPaso(Paso::Casa3_NuevoPCComprado); };
    const std::int64_t subscribers = ChannelDAO::getChannel()->Subscribers;
    switch (objective) {
        using enum EObjetivo;
        case narrativa_preencargo_1:
            return {{subscribers, balance.RequisitoSubscriptores_PrimerEncargo->Value}};
        case Casa2_100KSubs:
            return {{subscribers, story.RequisiteSubs_EndCasa2()}};
        case Casa2_PublicacionesMobil:
            return {{story.SocialMediaPublishCount(), story.RequisiteMessagePublish_Casa2()}};
        case Casa3Colaborador_5videos:
            return {{story.GetVideosDoneFromCollaborators(), story.RequisiteVideos_ColabCasa3()}};
        case Casa3NuevoPC_10videos:
            return {{story.GetVideosDoneSinceDate(dayOfNewComputer()), story.RequisiteVideos_EndCasa3()}};
        case ModaCasa3ConjuntosColaborador:
            return {{DAO::SavedNumber(platform::NameOf(objective)), balance.Casa3_NumConjuntos->Value}};
        case ModaCasa3OrganizarPasarelas:
            return {{std::ssize(EventDAO::GetPastPasarelasCreatedByMe(dayOfNewComputer())),
                     balance.Casa3_NumPasarelas->Value}};
        case Casa4_PublicacionesMobil:
            return {{story.NumSelfiesMade(), story.RequisiteSelfies_Casa4()}};
        case Casa4_EntrarNetworkTop:
            return {{subscribers, balance.RequisitoSubscriptores_IrCasa5->Value}};
        case Casa5NumeroUno:
        case ModaCasa5Primero:
            return {{subscribers, SubscribersToPass()}};
        case Casa6GrupoCompleto:
            return {{story.GetNumberCollaborators(), HouseData::puestos[5]}};
        default:
            return MoneyFor(objective);
    }
}
