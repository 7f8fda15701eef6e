#include "ui/music/UIConcertBand.h"

#include "data/DAOExcel.h"
#include "data/tables/Instrument_data.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Focus.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/market/ConcertPlan.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/collections/options/UIBoxInstrumentSelect.h"
#include "ui/music/UIConcertCollaboratorBox.h"
#include "ui/widgets/Rows.h"

using namespace platform;

COMPONENT(UIConcertBand, places, instruments)

void UIConcertBand::FillDataCollaborators() {
    const auto& team = Engine::Get()->collaborators->collaborators;
    ClearRows(*places);
    boxes_.clear();
    for (std::size_t i = 0; i < ConcertDAO::bandPlaces; ++i) {
        auto& box = AddRow<UIConcertCollaboratorBox>("New_GUI/Music/MusicConcert/BandPlace", *places);
        boxes_.emplace_back(&box);
        box.GetObject().name = Join("Place", i + 1);
        box.InitializeData(i < team.size() ? team[i] : nullptr, ConcertPlan::MayPlay(i));
        box.Listen(box.clicked, [this, &box] { ShowInstrumentsBox(box); });
    }
}

void UIConcertBand::SetPlaces(int count) {
    for (const auto& box : boxes_) {
        box->SelectedInstrument(nullptr);
        box->GetObject().SetActive(count-- > 0);
    }
}

void UIConcertBand::TakeSaved(const DAO::Concert_data& concert) {
    const Engine& engine = *Engine::Get();
    const ConcertDAO::Players players = ConcertDAO::GetConcertPlayers(concert, true);
    const ConcertDAO::Instruments saved = ConcertDAO::GetConcertInstruments(concert);
    const auto isInTeam = [&](const Ref<VidstarController>& one) {
        return one.Get() == engine.vidstar.get() || engine.collaborators->IsCollaborator(one->GetID());
    };
    const auto isOwned = [](const DAO::Instrument_data* one) {
        return InstrumentDAO::IsInstrumentOwned(one->Id);
    };
    if (!std::ranges::all_of(players, isInTeam) || !std::ranges::all_of(saved, isOwned)) return;
    std::vector<Ref<VidstarController>> others = engine.collaborators->collaborators;
    std::erase_if(others, [&](const auto& one) { return std::ranges::find(players, one) != players.end(); });
    for (std::size_t i = 0; i < boxes_.size(); ++i)
        if (i < players.size()) {
            boxes_[i]->InitializeData(players[i], true);
            if (i < saved.size()) boxes_[i]->SelectedInstrument(saved[i]);
        } else {
            const std::size_t other = i - players.size();
            boxes_[i]->InitializeData(other < others.size() ? others[other] : nullptr,
                                      ConcertPlan::MayPlay(i));
        }
}

void UIConcertBand::Open(std::int64_t genre) {
    genre_ = genre;
    ShowInstrumentsBox(*boxes_.front());
}

void UIConcertBand::ShowInstrumentsBox(UIConcertCollaboratorBox& box) {
    for (const auto& one : boxes_) one->isChosen = one == &box;
    ClearRows(*instruments);
    for (bool isFirst = true;
         const auto* instrument : InstrumentDAO::GetPhysicalOwnedInstruments(PuchaseState::Purchased)) {
        auto& row = AddRow<UIBoxInstrumentSelect>("New_GUI/Music/Instrument", *instruments);
        row.Show(*instrument, box.collaborator->GetID(), genre_);
        row.isChosen = box.instrument == instrument;
        for (const auto& other : boxes_)
            if (other != &box && other->instrument == instrument)
                row.text = row.text.Get() + " · " + other->title.Get();
        row.Listen(row.clicked, [this, instrument, &box] { AddInstrumentList(*instrument, box); });
        if (std::exchange(isFirst, false) || row.isChosen) Focus::Set(&row);
    }
}

// Gives the instrument to this member of the band, and takes it from anybody else who had it.
void UIConcertBand::AddInstrumentList(const DAO::Instrument_data& instrument, UIConcertCollaboratorBox& box) {
    for (const auto& other : boxes_)
        if (other->instrument == &instrument) other->SelectedInstrument(nullptr);
    box.SelectedInstrument(&instrument);
    ShowInstrumentsBox(box);
    changed.Raise();
}

bool UIConcertBand::IsComplete(bool needsEverybody) const {
    const auto plays = [](const Ref<UIConcertCollaboratorBox>& box) { return bool(box->instrument); };
    return needsEverybody ? std::ranges::all_of(boxes_, plays) : plays(boxes_.front());
}

void UIConcertBand::WriteInto(ConcertPlan& plan) const {
    for (const auto& box : boxes_) {
        plan.players.push_back(box->instrument ? box->collaborator->GetID() : -1);
        plan.instruments.push_back(box->instrument ? std::int64_t(box->instrument->Id) : -1);
    }
}
