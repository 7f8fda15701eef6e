#include "simulation/narrative/Narrativa.h"

#include <algorithm>

#include "data/DAOExcel.h"
#include "data/tables/Event.h"
#include "data/tables/Narrativa_pasos.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "services/interface/Ui.h"
#include "services/messages/EventMessagingManager.h"
#include "services/messages/Messages.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/NarrativaCocina.h"
#include "simulation/narrative/NarrativaDefinition.h"
#include "simulation/narrative/NarrativaGaming.h"
#include "simulation/narrative/NarrativaModa.h"
#include "simulation/narrative/NarrativaMusic.h"
#include "simulation/narrative/Paso.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;

Narrativa::Narrativa() : noStory_(std::make_unique<NarrativaDefinition>(*this)) {}
Narrativa::~Narrativa() = default;

NarrativaDefinition& Narrativa::Line() const {
    return narrativa_ ? *narrativa_ : *noStory_;
}

static std::unique_ptr<NarrativaDefinition> MakeLine(ChannelType type, Narrativa& parent) {
    switch (type) {
        case ChannelType::Gaming:
            return std::make_unique<NarrativaGaming>(parent);
        case ChannelType::Moda:
            return std::make_unique<NarrativaModa>(parent);
        case ChannelType::Cocina:
            return std::make_unique<NarrativaCocina>(parent);
        case ChannelType::Music:
            return std::make_unique<NarrativaMusic>(parent);
        default:
            platform::LogError("NO HAY NARRATIVA DEFINIDA PARA ESTE CANAL... ALERT!!!");
            return nullptr;
    }
}

void Narrativa::Init(ChannelType type) {
    narrativa_ = MakeLine(type, *this);
    isOldMeDressed_ = isReceiving_ = false;
    waitingVisitor_ = visitorOfTomorrow_ = nullptr;
    Ui::HideArrow();  // the arrow may still point at the door of the last house
    pasos_.clear();
    for (const DAO::Narrativa_pasos* row : DAOExcel::Narrativa_pasos->fill())
        if (row->Id_savegame == Engine::GetSavegame() && !IsPasoCompleted(row->Paso))
            pasos_[row->Paso] = {row->Completado == 1, row->Time};
}

// ---- Steps

void Narrativa::Note(std::int64_t paso, bool isCompleted) {
    pasos_[paso] = {isCompleted, GetCurrentDay()};
    const auto rows = DAOExcel::Narrativa_pasos->FillData([paso](const DAO::Narrativa_pasos& row) {
        return row.Paso == paso && row.Id_savegame == Engine::GetSavegame();
    });
    DAO::Narrativa_pasos* const row = rows.empty() ? DAOExcel::Narrativa_pasos->New() : rows.front();
    row->Id_savegame = Engine::GetSavegame();
    row->Paso = paso;
    row->Time = GetCurrentDay();
    row->Completado = isCompleted;
    row->Save();
}

void Narrativa::EmpezarPaso(std::int64_t paso) {
    if (!pasos_.contains(paso)) Note(paso, false);
}

void Narrativa::CompletarPaso(std::int64_t paso) {
    Note(paso, true);
}

bool Narrativa::IsPasoStarted(std::int64_t paso) const {
    return pasos_.contains(paso) && !IsPasoCompleted(paso);
}

bool Narrativa::IsPasoCompleted(std::int64_t paso) const {
    const auto found = pasos_.find(paso);
    return found != pasos_.end() && found->second.isCompleted;
}

bool Narrativa::IsPasoStarted(Paso paso) const {
    return IsPasoStarted(Line().NumberOf(paso));
}

bool Narrativa::IsPasoCompleted(Paso paso) const {
    return IsPasoCompleted(Line().NumberOf(paso));
}

float Narrativa::GetDateOfPaso(std::int64_t paso) const {
    if (const auto found = pasos_.find(paso); found != pasos_.end()) return found->second.day;
    platform::LogWarning("PANIC ! no hay la key ", paso, " en pasos completados tiempos");
    return GetCurrentDay() - 20;
}

float Narrativa::GetDateOfPaso(Paso paso) const {
    return GetDateOfPaso(Line().NumberOf(paso));
}

float Narrativa::GetTimeLastPaso() const {
    float latest = -1;
    for (const auto& [paso, reached] : pasos_) latest = std::max(latest, reached.day);
    return latest;
}

std::vector<Paso> Narrativa::GetSteps() const {
    return Line().GetSteps();
}

void Narrativa::CompleteHouse(int house) {
    const std::string steps = platform::Join("Casa", house + 1, "_");
    for (const Paso paso : GetSteps())
        // `Casa1_Inicio` completes itself in each new game.
        if (platform::NameOf(paso).starts_with(steps) && paso != Paso::Casa1_Inicio)
            CompletarPaso(Line().NumberOf(paso));
}

void Narrativa::SkipTo(Paso next) {
    DAOExcel::Narrativa_pasos->DeleteData();
    pasos_.clear();
    for (const Paso paso : GetSteps())
        if (paso < next) CompletarPaso(Line().NumberOf(paso));
}

void Narrativa::SkipHouse(int house) {
    static constexpr Paso afterLeave[] = {Paso::Casa2_Inicio, Paso::Casa2_Cambiar, Paso::Casa4_Inicio,
                                          Paso::Casa5_Inicio, Paso::Casa6_Inicio};
    SkipTo(house < int(std::size(afterLeave)) ? afterLeave[house]
                                              : Paso(int(Paso::Casa6_PasarelaEspacial) + 1));
}

void Narrativa::UpdateObjetivos(bool assist) {
    EventMessagingManager::TriggerEvent(EventNarrativaObjectivesRefresh(assist));
}
