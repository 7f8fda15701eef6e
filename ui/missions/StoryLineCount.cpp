#include "ui/missions/StoryLineCount.h"

#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Game_balance_narrativa.h"
#include "data/tables/Player_data.h"
#include "platform/core/Text.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/NarrativaCocina.h"
#include "simulation/narrative/NarrativaGaming.h"
#include "simulation/narrative/NarrativaModa.h"
#include "simulation/narrative/NarrativaMusic.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/vidstar/VidstarController.h"

namespace {

float DayOfNewComputer(const Narrativa& story) {
    switch (Engine::GetChannelType()) {
        case ChannelType::Cocina:
            return story.GetDateOfPaso(int(NarrativaCocina::EPaso::Casa3_NuevoPCComprado));
        case ChannelType::Music:
            return story.GetDateOfPaso(int(NarrativaMusic::EPaso::Casa3_NuevoPCComprado));
        case ChannelType::Moda:
            return story.GetDateOfPaso(int(NarrativaModa::EPaso::Casa3_NuevoPCComprado));
        default:
            return story.GetDateOfPaso(int(NarrativaGaming::EPaso::Casa3_NuevoPCComprado));
    }
}

int VideosOfTeam(const Narrativa& story) {
    const std::int64_t player = Engine::Get()->vidstar->GetID();
    const auto channel = ChannelDAO::getVidstarChannel(player);
    return channel ? story.GetVideosDoneFromCollaborators(channel->Id, player) : 0;
}

int VideosSinceNewComputer(const Narrativa& story) {
    const auto channel = ChannelDAO::getChannel();
    return channel ? story.GetVideosDoneSinceDate(channel->Id, DayOfNewComputer(story)) : 0;
}

std::int64_t OutfitsOfTeam() {
    const auto note = Narrativa::GetNarrativaInfo("ModaCasa3ConjuntosColaborador");
    return note ? platform::ToWhole(note->Value_field).value_or(0) : 0;
}

}  // namespace

std::optional<StoryLineCount> CountOf(EObjetivo objective) {
    const Narrativa& story = *Engine::Get()->narrativa;
    const auto& balance = *DAO::DAOExcel::Game_balance_narrativa;
    switch (objective) {
        using enum EObjetivo;
        case narrativa_preencargo_1:
            return {{ChannelDAO::total_subscribers, balance.RequisitoSubscriptores_PrimerEncargo->Value}};
        case Casa2_100KSubs:
            return {{ChannelDAO::total_subscribers, story.RequisiteSubs_EndCasa2()}};
        case Casa2_PublicacionesMobil:
            return {{story.SocialMediaPublishCount(), story.RequisiteMessagePublish_Casa2()}};
        case Casa3Colaborador_5videos:
            return {{VideosOfTeam(story), story.RequisiteVideos_ColabCasa3()}};
        case Casa3NuevoPC_10videos:
            return {{VideosSinceNewComputer(story), story.RequisiteVideos_EndCasa3()}};
        case ModaCasa3ConjuntosColaborador:
            return {{OutfitsOfTeam(), balance.Casa3_NumConjuntos->Value}};
        case ModaCasa3OrganizarPasarelas:
            return {{std::ssize(EventDAO::GetPastPasarelasCreatedByMe(DayOfNewComputer(story))),
                     balance.Casa3_NumPasarelas->Value}};
        case Casa4_PublicacionesMobil:
            return {{story.NumSelfiesMade(), story.RequisiteSelfies_Casa4()}};
        default:
            return std::nullopt;
    }
}
