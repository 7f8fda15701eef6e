#include "simulation/narrative/NarrativaModa.h"

#include <algorithm>
#include <utility>

#include "data/tables/Company_data.h"
#include "data/tables/Event.h"
#include "data/tables/Game_balance_narrativa.h"
#include "data/tables/Moda_catwalk_data.h"
#include "data/tables/Moda_minigame_shows.h"
#include "data/tables/Player_dataQueries.h"
#include "services/interface/PostTutorial.h"
#include "services/interface/Tutorial.h"
#include "services/online/LogroID.h"
#include "services/online/Logros.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/Extensions.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/Paso.h"
#include "simulation/narrative/StoryLine.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/fashion/ModaCatwalkDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/stories/EventDAO.h"

using enum Paso;
using Lesson = PostTutorial;

static constexpr std::string_view rivalTitle = "_moda_npc_rival";

NarrativaModa::NarrativaModa(Narrativa& parent)
    : StoryLine(
          parent, platform::AllOf<EPaso>(),
          {.firstRequest = Balance().Casa1_EngargoId_Moda->Value,
           .outingKind = Balance().Casa1_PasarelaId->Value,
           .outingCost = Balance().Casa1_CostPasarela->Value,
           .outing = Casa1_Pasarela,
           .outingOver = Casa1_PasarelaFin,
           .opensPresentations = Casa2_ModaStudioFin,
           .opensNewPC = Casa3_ColaboradorConjuntos,
           .opensMove = {Casa1_Cambiar, Casa2_MasEspacio, Casa3_Cambiar, Casa4_ModaStudioFin,
                         Casa5_PasarelaFin},
           .goals = {{EObjetivo::ModaCasa1PrimerEncargo, Casa1_Encargo, Casa1_EncargoFin},
                     {EObjetivo::ModaCasa1RegistroPasarela,
                      Casa1_Pasarela,
                      Casa1_PasarelaFin,
                      {},
                      Casa1_PasarelaRegistro},
                     {EObjetivo::ModaCasa1AsistePasarela, Casa1_PasarelaRegistro, Casa1_PasarelaFin},
                     {EObjetivo::ModaCasa1CambiarPiso, Casa1_PasarelaFin, Casa2_Inicio},
                     {EObjetivo::ModaCasa2MejorarMesa, Casa2_BlackberryPublicaciones, Casa2_ComprarMesa},
                     {EObjetivo::ModaCasa2Pasarela, Casa2_CrearPasarela, Casa2_ModaStudio},
                     {EObjetivo::ModaCasa2Empresas, Casa2_ModaStudio, Casa2_ModaStudioFin},
                     {EObjetivo::Casa2_100KSubs, Casa2_ModaStudioFin, Casa2_MasEspacio},
                     {EObjetivo::ModaCasa2Loft, Casa2_MasEspacio, Casa2_Cambiar},
                     {EObjetivo::Casa3Colaborador_5videos, Casa3_ColaboradorContratado,
                      Casa3_ColaboradorVideos},
                     {EObjetivo::ModaCasa3ConjuntosColaborador, Casa3_ColaboradorVideos,
                      Casa3_ColaboradorConjuntos},
                     {EObjetivo::Casa3NuevoPC, Casa3_ColaboradorConjuntos, Casa3_NuevoPCComprado},
                     {EObjetivo::ModaCasa3OrganizarPasarelas, Casa3_NuevoPCComprado, Casa3_Cambiar},
                     {EObjetivo::Casa4_EntrarNetworkTop, Casa4_IPhoneSelfies, Casa4_NetworkTop},
                     {EObjetivo::ModaCasa4EventoVIP, Casa4_NetworkTop, Casa4_ModaStudioFin},
                     {EObjetivo::ModaCasa5Primero, Casa5_Inicio, Casa5_SuperaZelvi},
                     {EObjetivo::Casa5_Pasarela, Casa5_SuperaZelvi, Casa5_PasarelaFin},
                     {EObjetivo::ModaCasa5EstacionEspacial, Casa5_PasarelaFin, Casa6_Inicio},
                     {EObjetivo::ModaCasa6PasarelaFinal, Casa6_Inicio, Casa6_PasarelaEspacial}},
           .requestTitle = rivalTitle,
           .request = {"narrativa_moda_casa1_primer_encargo_1", "narrativa_moda_casa1_primer_encargo_2"},
           .requestOfOwn = "narrativa_encargo_1_1_moda_no_send",
           .requestGood = "narrativa_moda_casa1_primer_encargo_good",
           .requestBad = "narrativa_moda_casa1_primer_encargo_bad",
           .outingInvitation = "narrativa_moda_casa1_pasarela_1",
           .outingGood = "narrativa_moda_casa1_pasarela_1_good",
           .outingBad = "narrativa_moda_casa1_pasarela_1_bad",
           .outingPoor = "narrativa_moda_casa1_pasarela_1_poor",
           .flatTitle = rivalTitle,
           .flat = "narrativa_moda_casa1_compartir_piso_desc",
           .launchTitle = rivalTitle,
           .firstLaunch = {"narrativa_moda_casa2_bienvenida_1", "narrativa_moda_casa2_bienvenida_2"},
           .application = "narrativa_moda_casa3_collab",
           .grudge = "narrativa_present_appeal_moda_hater_2",
           .moonFare = "narrativa_espacio_cook_100k_objetivo_cumplido"}) {}

// ---- Events after which a step may be due

// Until the first show is over, any missed event brings the two fashion houses that would come with the show.
void NarrativaModa::OnEventNotGoingEvent(bool payed) {
    if (!IsDone(Casa1_PasarelaFin)) {
        CompanyDAO::UnlockCompany(ModaBrandId());
        if (const std::int64_t rival = CompanyDAO::getCompanyCompetency(ModaBrandId()); rival > 0)
            CompanyDAO::UnlockCompany(rival);
    }
    StoryLine::OnEventNotGoingEvent(payed);
}

void NarrativaModa::OnNewTallerPurchasedEvent(int tallerType) {
    using enum ModaShopDAO::WorkshopName;
    if (tallerType >= int(desk_slot_1) && tallerType <= int(desk_slot_3)) OnReported(Casa2_ComprarMesa);
}

void NarrativaModa::OnModaSetCreated(bool fromCollaborator) {
    if (!fromCollaborator) return;
    DAO::AddToSavedNumber(platform::NameOf(EObjetivo::ModaCasa3ConjuntosColaborador), 1);
    parent.UpdateObjetivos(true);
    OnProgress();
}

// ---- The fashion house that the story is about

std::int64_t NarrativaModa::ModaBrandId() const {
    constexpr std::string_view savedAs = "moda_brand_id";
    if (!DAO::HasSavedNumber(savedAs)) {
        CompanyDAO::DesignRows houses = CompanyDAO::Companies();
        std::erase_if(houses, [](const DAO::Company_data* company) {
            return company->Company_type != int(CompanyDAO::CompanyType::Ropa);
        });
        DAO::SaveNumber(savedAs, houses.empty() ? 0 : std::int64_t(Extensions::PickRandom(houses)->Id));
    }
    return DAO::SavedNumber(savedAs);
}

StoryLine::Line NarrativaModa::Brand(Key text) const {
    const std::string name = CompanyDAO::GetCompanyName(ModaBrandId());
    return Somebody(CompanyDAO::GetVidstarControlerCompany(ModaBrandId()), name, text,
                    {{"company_name", name}});
}

StoryLine::Lines NarrativaModa::Rival(const std::vector<Key>& texts, const Labels& labels) const {
    return Friend(rivalTitle, texts, labels);
}

StoryLine::Labels NarrativaModa::ShowsToGive() const {
    return {{"num", LocaleManager::formatNumber(Balance().Casa3_NumPasarelas->Value)}};
}

StoryLine::Labels NarrativaModa::PointsOfRival(Paso contest) const {
    const auto& points = contest == Casa6_PasarelaEspacial ? Balance().Casa6_PasarelaScoreToBeat
                                                           : Balance().Casa5_PasarelaScoreToBeat;
    return {{"points", LocaleManager::formatNumber(points->Value)}};
}

void NarrativaModa::InviteToStudio(Paso paso, std::int64_t daysAhead, bool wentWell) {
    Begin(paso, wentWell);
    Visit([=, this] {
        parent.CreateModaStudio(Balance().Casa2_EstudioFotografia_DataId->Value, ModaBrandId(), daysAhead)
            ->Payed = 1;
        CompleteAndSay(paso, wentWell);
    });
}

// ---- Shows

// Whether the player was at the latest show on the first catwalk. If not, the story goes on with other words.
bool NarrativaModa::HasGivenFirstShow() const {
    const Event show = LastPast(Balance().Casa1_PasarelaId->Value);
    return show && show->Assisted == 1;
}

std::string NarrativaModa::BookOuting() {
    parent.CreatePasarelaModa(EventDAO::EType::Pasarela1, Balance().Casa1_PasarelaStaticShowId->Value,
                              ModaBrandId(), script_.outingCost, Balance().Casa1_DiasEsperaEvento->Value, 0);
    return LocaleManager::getLiteral("moda_show_01");
}

static bool IsContest(const DAO::Event& show) {
    const auto catwalk = show.Id_company <= 0 ? ModaCatwalkDAO::GetCatwalkById(show.Param1) : nullptr;
    return catwalk && catwalk->Score_to_beat > 0;
}

static bool Judge(const DAO::Event& contest) {  // each contest is judged only once
    const auto catwalk = ModaCatwalkDAO::GetCatwalkData(contest);
    return catwalk->Score > std::exchange(catwalk->Score_to_beat, 0);
}

// Whether the show had as many models as possible. Then the story doesn't ask for more of them next time.
static bool HadAllModels(const DAO::Event& contest) {
    const auto show = ModaCatwalkDAO::GetShow(*ModaCatwalkDAO::GetCatwalkData(contest));
    return show && show->Models >= ModaCatwalkDAO::GetModelsRange(show->Show).second;
}

// ---- Steps

bool NarrativaModa::IsDue(Paso paso, Cause& cause) const {
    const auto& balance = Balance();
    const auto isStudioOver = [&](std::int64_t kind, Paso booked) {
        if (!IsDone(booked)) return false;
        const auto isTheOne = [&](const DAO::Event& visit) {  // other fashion houses have photo days, too
            return visit.Day > parent.GetDateOfPaso(booked) && visit.Id_company == ModaBrandId() &&
                   visit.Param1 == balance.Casa2_EstudioFotografia_DataId->Value;
        };
        return IsOverOrLost(LastPast(kind, isTheOne), booked, 30, cause);
    };
    switch (paso) {
        case Casa1_PasarelaRegistro: {
            // The player can book the first show while out, where no report reaches the story.
            const auto isBooked = [&](const DAO::Event* show) {
                return show->Payed && show->Id_event == balance.Casa1_PasarelaId->Value;
            };
            return IsDone(Casa1_Pasarela) && !IsDone(Casa1_PasarelaFin) &&
                   (cause.isReported || std::ranges::any_of(EventDAO::GetAllIncomingEvents(), isBooked));
        }
        case Casa2_ComprarMesa: {
            const int firstBought =
                ModaShopDAO::GetDeskMaxSlots(platform::NameOf(ModaShopDAO::WorkshopName::desk_slot_1));
            return IsDone(Casa2_BlackberryPublicaciones) &&
                   (cause.isReported || IsBegun(paso) ||
                    ModaShopDAO::GetWorkshopLevel(ModaShopDAO::WorkshopType::desk) >= firstBought);
        }
        case Casa2_CrearPasarela:
            return IsDone(Casa2_ComprarMesa);
        case Casa2_ModaStudio: {
            if (!IsDone(Casa2_CrearPasarela) || !IsInHouse(2)) return false;
            const Event show = LastPast(balance.Casa1_PasarelaId->Value);
            return !(show && show->Id_company > 0) && IsOverOrLost(show, Casa2_CrearPasarela, 30, cause);
        }
        case Casa2_ModaStudioFin:
            return IsInHouse(2) &&
                   isStudioOver(balance.Casa2_EstudioFotografiaEventId->Value, Casa2_ModaStudio);
        case Casa2_MasEspacio:
            return IsDone(Casa2_ModaStudioFin) && StoryLine::IsDue(paso, cause);
        case Casa3_ColaboradorVideos:
            return HasTeamMadeVideos();
        case Casa3_ColaboradorConjuntos:
            return (IsDone(Casa3_ColaboradorVideos) || HasTeam()) &&
                   DAO::SavedNumber(platform::NameOf(EObjetivo::ModaCasa3ConjuntosColaborador)) >=
                       balance.Casa3_NumConjuntos->Value;
        case Casa3_Pasarelas:
            return IsDone(Casa3_NuevoPCComprado) && IsInHouse(3) &&
                   std::ssize(EventDAO::GetPastPasarelasCreatedByMe(
                       parent.GetDateOfPaso(Casa3_NuevoPCComprado))) >= balance.Casa3_NumPasarelas->Value;
        case Casa3_Cambiar:
            return IsDone(Casa3_Pasarelas);
        case Casa4_ModaStudio:
            return IsDone(Casa4_NetworkTop) && IsInHouse(4);
        case Casa4_ModaStudioFin:
            return IsInHouse(4) && isStudioOver(balance.Casa4_EventId_Moda->Value, Casa4_ModaStudio);
        case Casa5_Pasarela:
            return IsDone(Casa5_SuperaZelvi);
        case Casa5_PasarelaFin:
            return IsDone(Casa5_Pasarela) &&
                   IsOver(LastPast(balance.Casa5_PasarelaId->Value, IsContest), cause);
        case Casa6_PasarelaEspacial:
            return IsDone(Casa6_Inicio) &&
                   IsOver(LastPast(balance.Casa6_PasarelaId->Value, IsContest), cause);
        default:
            return StoryLine::IsDue(paso, cause);
    }
}

StoryLine::Lines NarrativaModa::WordsAfter(Paso paso) const {
    const auto andBrand = [this](Lines lines, Key invitation) {
        lines.push_back(Brand(invitation));
        return lines;
    };
    switch (paso) {
        case Casa2_ModaStudio:
            return andBrand(Rival({HasGivenFirstShow() ? "narrativa_moda_casa2_after_pasarela_1"
                                                       : "narrativa_moda_casa2_after_pasarela_missed",
                                   "narrativa_moda_casa2_after_pasarela_2"}),
                            "narrativa_casa2_empresas");
        case Casa3_NuevoPCComprado:
            return Rival({"narrativa_moda_casa3_pasarela_moda_1", "narrativa_moda_casa3_pasarela_moda_2",
                          "narrativa_moda_casa3_pasarela_moda_3"},
                         ShowsToGive());
        case Casa4_ModaStudio:
            return andBrand(
                Rival({"narrativa_moda_casa4_network_vip_1", "narrativa_moda_casa4_network_vip_2"}),
                "narrativa_casa4_empresas");
        case Casa5_Inicio:
            return Rival({"narrativa_moda_casa5_primero_1", "narrativa_moda_casa5_primero_2",
                          "narrativa_moda_casa5_primero_3", "narrativa_moda_casa5_primero_4"});
        case Casa5_Pasarela:
            return Rival(
                {"narrativa_moda_casa5_segunda_pasarela_1", "narrativa_moda_casa5_segunda_pasarela_2"},
                PointsOfRival(Casa5_PasarelaFin));
        case Casa6_Inicio:
            return Rival(
                {"narrativa_moda_casa6_tercera_pasarela_1", "narrativa_moda_casa6_tercera_pasarela_2"},
                PointsOfRival(Casa6_PasarelaEspacial));
        default:
            return Rival({"narrativa_moda_casa6_zelvi_1", "narrativa_moda_casa6_zelvi_2",
                          "narrativa_moda_casa6_zelvi_3"});
    }
}

void NarrativaModa::InitPaso(Paso paso, const Cause& cause) {
    const auto& balance = Balance();
    switch (paso) {
        case Casa2_BlackberryPublicaciones:
        case Casa2_ComprarMesa:
            return Finish(paso,
                          {FutureSelf("narrativa_moda_casa2_publicacionsMobil_final", SubscribersToMove())},
                          paso == Casa2_ComprarMesa ? Lesson::None : Lesson::ModaComprarMesa);
        case Casa2_CrearPasarela:
            Complete(paso);
            Tutorial::StartPostTutorial(Lesson::ModaPasarela);
            return;
        case Casa2_ModaStudio:
            return InviteToStudio(paso, balance.Casa2_EstudioFotografiaDias->Value, HasGivenFirstShow());
        case Casa2_ModaStudioFin:
            Complete(paso, cause.WasThere());
            return Say({FutureSelf(cause.WasThere() ? "narrativa_moda_casa2_empresas_good"
                                                    : "narrativa_moda_casa2_empresas_bad",
                                   {{"company_name", CompanyDAO::GetCompanyName(ModaBrandId())}}),
                        FutureSelf("narrativa_moda_casa2_subs", SubscribersToMove())});
        case Casa2_MasEspacio:
            Complete(paso);
            return SayAndPointAtDoor(
                Rival({"narrativa_moda_casa2_mudanza_loft_1", "narrativa_moda_casa2_mudanza_loft_2"}));
        case Casa2_Cambiar:
            Complete(paso);
            return parent.ChangeVidstarHouse(2);

        case Casa3_ColaboradorVideos:
            Complete(paso);
            // The lesson waits by itself until it can begin.
            Tutorial::StartPostTutorial(Lesson::ModaCrearColaborador_Curso);
            return;
        case Casa3_ColaboradorConjuntos:
            Complete(paso);
            Game::instance->CheckChangeFloorEvent();  // so that the empty desks appear
            return Say(Rival({"narrativa_moda_casa3_conjuntos_colaborador_1"}));
        case Casa3_NuevoPCComprado:
            return CompleteAndVisit(paso);
        case Casa3_Cambiar:
            Complete(paso);
            return SayAndPointAtDoor(
                Rival({"narrativa_moda_casa3_moving_1", "narrativa_moda_casa3_moving_2"}, ShowsToGive()));

        case Casa4_NetworkTop:
            Complete(paso);
            return Say({FutureSelf("narrativa_network_objetivo_cumplido")});
        case Casa4_ModaStudio:
            return InviteToStudio(paso, balance.Casa4_PresentacionSumaDias->Value);
        case Casa4_ModaStudioFin:
            Complete(paso, cause.WasThere());
            return SayAndPointAtDoor({Brand(cause.WasThere() ? "narrativa_moda_casa4_empresas_good"
                                                             : "narrativa_moda_casa4_empresas_bad"),
                                      Brand("narrativa_moda_casa4_good_relation_3"),
                                      Brand("narrativa_moda_casa4_good_relation_4")});

        case Casa5_Inicio:
            parent.SetZelviNumberOne();
            return CompleteAndVisit(paso);
        case Casa5_Pasarela:
            return CompleteAndVisit(paso);
        case Casa5_PasarelaFin:
            if (!Judge(*cause.event))
                return Say(
                    Rival({HadAllModels(*cause.event) ? "narrativa_moda_casa5_segunda_pasarela_bad_full"
                                                      : "narrativa_moda_casa5_segunda_pasarela_bad"},
                          PointsOfRival(paso)));
            Complete(paso);
            return Say(Rival(
                {"narrativa_moda_casa5_estacion_espacial_1", "narrativa_moda_casa5_estacion_espacial_2"},
                {{"num", LocaleManager::Dollars(balance.ModaCasa5_PriceChangeHouse->Value)}}));

        case Casa6_Inicio:
            Logros::Unlock(LogroID::ACH_FASHION_CHANNEL);
            return CompleteAndVisit(paso);
        case Casa6_PasarelaEspacial:
            if (!Judge(*cause.event))
                return Say(
                    {FutureSelf(HadAllModels(*cause.event) ? "narrativa_moda_casa5_tercera_pasarela_lost_full"
                                                           : "narrativa_moda_casa5_tercera_pasarela_lost",
                                PointsOfRival(paso))});
            return CompleteAndVisit(paso);
        default:
            return StoryLine::InitPaso(paso, cause);
    }
}
