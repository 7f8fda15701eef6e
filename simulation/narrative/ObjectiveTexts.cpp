// The words of what a story line asks, with the numbers put in.
#include "data/DAOExcel.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Game_balance_narrativa.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Moda_shop_data.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"
#include "services/texts/ShortNumber.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/market/ConcertDAO.h"
#include "simulation/market/HouseData.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/music/Instrument.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/stories/AskedThing.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/vidstar/VidstarController.h"

namespace {

std::string Short(std::int64_t number) {
    return ShortNumber(double(number));
}

std::string Money(std::int64_t amount) {
    return LocaleManager::formatMoney(float(amount), 0);
}

LocaleManager::Labels LabelsOf(EObjetivo objective, const Narrativa& story) {
    using Phone = TechnologyDAO::EMobiles;
    const auto& balance = *DAO::DAOExcel::Game_balance_narrativa;
    switch (objective) {
        using enum EObjetivo;
        case narrativa_preencargo_1:
            return {{"amount", Short(balance.RequisitoSubscriptores_PrimerEncargo->Value)}};
        case Casa1Congreso:
            return {{"money", Money(balance.Casa1_CostFeria->Value)}};
        case Casa1CompartirPiso:
        case ModaCasa1CambiarPiso:
            return {{"money", Money(HouseData::moneyReq[1])},
                    {"amount", Money(HouseData::moneyReq[1])},
                    {"rent", Money(HouseData::alquiler[1])}};
        case Casa2_ComprarMovil:
            return {{"money", Money(story.GetPriceOfPhone(int(Phone::Blackberry)))}};
        case Casa2_PublicacionesMobil:
            return {{"amount", Short(story.RequisiteMessagePublish_Casa2())}};
        case Casa2_100KSubs:
            return {{"amount", Short(story.RequisiteSubs_EndCasa2())}};
        case Casa3Colaborador_5videos:
            return {{"amount", Short(story.RequisiteVideos_ColabCasa3())}};
        case Casa3NuevoPC_10videos:
            return {{"amount", Short(story.RequisiteVideos_EndCasa3())}};
        case Casa4_ComprarMovil:
            return {{"money", Money(story.GetPriceOfPhone(int(Phone::Iphone)))}};
        case Casa4_PublicacionesMobil:
            return {{"amount", Short(story.RequisiteSelfies_Casa4())}};
        case Casa4_EntrarNetworkTop:
            return {{"RequisitoSubscriptores_IrCasa5", Short(balance.RequisitoSubscriptores_IrCasa5->Value)}};
        case Casa5Espacio:
            return {{"money", Money(HouseData::moneyReq[5])}};
        case ModaCasa2Empresas:
        case ModaCasa4EventoVIP:
            return {{"company_name", CompanyDAO::GetCompanyName(story.ModaBrandId())}};
        case ModaCasa3ConjuntosColaborador:
            return {{"num", Short(balance.Casa3_NumConjuntos->Value)}};
        case ModaCasa3OrganizarPasarelas:
            return {{"num", Short(balance.Casa3_NumPasarelas->Value)}};
        case Casa5_Pasarela:
            return {{"points", LocaleManager::formatNumber(balance.Casa5_PasarelaScoreToBeat->Value)}};
        case ModaCasa6PasarelaFinal:
            return {{"points", LocaleManager::formatNumber(balance.Casa6_PasarelaScoreToBeat->Value)}};
        case ModaCasa5EstacionEspacial:
            return {{"num", Money(balance.ModaCasa5_PriceChangeHouse->Value)}};
        case Casa6ConciertoEspacial:
            return {{"money", Money(std::int64_t(ConcertDAO::GetHallCost(ConcertDAO::harborBowl, false)))}};
        case ModaCasa1PrimerEncargo: {
            const auto request = StoryDAO::GetLastStory(balance.Casa1_EngargoId_Moda->Value);
            return {{"request", request ? StoryFactory::TextsOf(*request).description : ""}};
        }
        case TalkToVisitor:
            return {{"visitor", story.GetWaitingVisitor() ? story.GetWaitingVisitor()->name() : ""}};
        case MoveOn:
            return {{"house", LocaleManager::getLiteral(
                                  platform::Join("_title_casa_", Engine::Get()->current_house + 1))}};
        default:
            return {};
    }
}

// What has to be bought for it.
std::string HowToGetWhatItNeeds(EObjetivo objective) {
    switch (objective) {
        using enum EObjetivo;
        case Casa1Guitarra:
            return AskedThing::HowToGet(*InstrumentDAO::GetInstrument(int(Instrument::GuitarAcoustic1)));
        case Casa1Utensilio:
            return AskedThing::HowToGet(*UtensilioDAO::GetById(int(UtensilioDAO::Utensilio::Knife1)));
        case ModaCasa2MejorarMesa:
            return AskedThing::HowToGet(*ModaShopDAO::GetWorkshop(ModaShopDAO::WorkshopName::desk_slot_1));
        default:
            return {};
    }
}

}  // namespace

std::string Narrativa::GetObjectiveTitle(EObjetivo objective) const {
    return LocaleManager::getLiteral(platform::Join(platform::NameOf(objective), "_title"),
                                     LabelsOf(objective, *this));
}

// Whoever has let the last teammate go begins with a new one.
std::string Narrativa::GetObjectiveDesc(EObjetivo objective) const {
    using enum EObjetivo;
    const bool needsTeam =
        objective == Casa3Colaborador_5videos || objective == ModaCasa3ConjuntosColaborador;
    if (needsTeam && GetNumberCollaborators() < 2) objective = Casa3ContrataColaborador;
    const std::string needs = HowToGetWhatItNeeds(objective);
    return LocaleManager::getLiteral(platform::Join(platform::NameOf(objective), "_desc"),
                                     LabelsOf(objective, *this)) +
           (needs.empty() ? "" : " " + needs);
}
