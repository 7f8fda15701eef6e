#include "tests/whole_game/Self.h"

#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Music_song.h"
#include "data/tables/Music_song_owned.h"
#include "data/tables/Video.h"
#include "platform/core/Text.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/WeeklyExpenses.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/shops/music/MusicSongsOwnedDAO.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/hud/HudRules.h"

using namespace platform;

static constexpr float dearSong = 25;

const VidstarController& Self::Star() {
    return *Engine::Get()->vidstar;
}

bool Self::IsFree() {
    const PlayerStateManager* me = HudRules::Player();
    return me && Loader::IsInHouse() && !me->HasOrders() && !HudRules::IsSomethingOpen();
}

bool Self::HasTime() {
    return IsFree() && HudRules::Player()->actionQueue.empty();
}

float Self::Spare() {
    const Engine& game = *Engine::Get();
    return game.Money() - game.weeklyexpenses->GetMonthlyExpenses() * ShareOfMonth();
}

// How much of the month is over. The same share of the monthly costs has to be put aside.
float Self::ShareOfMonth() {
    return float(LocaleManager::getDateTime(Engine::Get()->current_day).Day) / 30;
}

bool Self::HasMaterial() {
    if (Engine::GetChannelType() != ChannelType::Music || Engine::Get()->Money() > dearSong) return true;
    return std::ranges::any_of(MusicSongsOwnedDAO::GetSongsOwned(PuchaseState::Purchased),
                               [](const auto* owned) {
                                   return owned->Remaining_videos > 0 ||
                                          MusicLibraryDAO::GetSongForID(owned->Id_song)->Composed != 0;
                               });
}

bool Self::IsSaving() {
    const Engine& game = *Engine::Get();
    using enum EObjetivo;
    return (game.current_house < 5 && game.narrativa->CanAccessChangeHouse(game.current_house)) ||
           std::ranges::any_of(
               std::initializer_list{Casa1CompartirPiso, Casa2_ComprarMovil, Casa3NuevoPC, Casa4_ComprarMovil,
                                     Casa5Espacio, Casa1Guitarra, Casa1Utensilio, ModaCasa1CambiarPiso,
                                     ModaCasa2MejorarMesa, ModaCasa5EstacionEspacial, Casa6ConciertoEspacial},
               [&](EObjetivo goal) { return game.narrativa->IsVisualObjectiveActive(goal); });
}

std::string Self::Doing() {
    const PlayerStateManager* me = HudRules::Player();
    if (!me) return "Nobody is here";
    std::string all = Join("Food ", int(Star().hunger()), ", energy ", int(Star().energy()), ", $",
                           int(Engine::Get()->Money()), ", state ", NameOf(me->currentStateEnum), ", order ",
                           NameOf(me->currentOrder));
    for (const auto& order : me->actionQueue)
        all += Join(", ", NameOf(order->order), order->isActive ? "" : " (paused)");
    for (const auto& video : Engine::Get()->videoMaker)
        if (video)
            all += Join(video->data->Id_vidstar == Star().GetID() ? ", own" : ", team's", " video ",
                        NameOf(video->status));
    return all;
}
