/*
 * Puts right what a save holds about action cards and the steps of the story, working straight on
 * the stores in DAOExcel. One function hands out the cards anew; the other derives the finished
 * steps, and the phone that goes with them, from the house the player has reached. Both depend on
 * the type of the player's channel, so the channel and design tables must be loaded first.
 */
#include "data/OldSaveRepair.h"

#include "data/DAOExcel.h"
#include "data/tables/Action_card.h"
#include "data/tables/Action_card_owned.h"
#include "data/tables/Channel.h"
#include "data/tables/Narrativa_pasos.h"
#include "data/tables/Savegame.h"
#include "data/tables/Technology_owned.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Log.h"

namespace DAO {
namespace {

constexpr std::int64_t playerVidstar = 1;
constexpr std::int64_t cooking = 3, music = 4;  // types of channels
constexpr std::int64_t purchased = 4;

void MarkDone(const Savegame& save, std::int64_t step) {
    Narrativa_pasos* done = DAOExcel::Narrativa_pasos->New();
    done->Id_savegame = save.Id;
    done->Paso = step;
    done->Completado = 1;
    done->Save();
}

}  // namespace

void RepairOwnedCardsOnDBChange(const Savegame& save) {
    constexpr std::int64_t level = 1;
    const auto channel = DAOExcel::Channel->getById_vidstar(DAOExcel::Vidstar->getByid(playerVidstar)->Id);
    // Without a channel the type is -1, so only cards for every type (-1) are given.
    const std::int64_t type = channel ? channel->Type : -1;

    // The old cards go first, so that none is owned twice; those of other saves stay.
    DAOExcel::Action_card_owned->DeleteData(
        [&](const Action_card_owned& owned) { return owned.Id_savegame == save.Id; });
    int given = 0;
    for (const Action_card* card : DAOExcel::Action_card->fill()) {
        if (card->Min_level > level || (card->Channel_type != -1 && card->Channel_type != type)) continue;
        Action_card_owned* owned = DAOExcel::Action_card_owned->New();
        owned->Id_card = card->Id;
        owned->Id_savegame = save.Id;
        owned->Active = 1;
        owned->Save();
        ++given;
    }
    platform::LogInfo("** Giving new cards: ", given);
}

void RepairNarrativaState(const Savegame& save) {
    const auto channel = DAOExcel::Channel->getById_vidstar(playerVidstar);
    // The steps depend on the channel and add up with the house. For house 2, a music channel gets
    // 8, 38 and 14, a cooking channel 8, 37 and 14, and others 7, 32 and 12. Below house 1 nothing
    // is marked.
    if (save.House >= 1) MarkDone(save, channel->Type == cooking || channel->Type == music ? 8 : 7);
    if (save.House >= 2) {
        MarkDone(save, channel->Type == music ? 38 : channel->Type == cooking ? 37 : 32);
        MarkDone(save, channel->Type == cooking || channel->Type == music ? 14 : 12);

        // Switch the first phone off, and give the player the second one if it is missing.
        const auto old = DAOExcel::Technology_owned->getById_technology(68);
        if (old && old->Active == 1) old->Active = 0;
        if (!DAOExcel::Technology_owned->getById_technology(69)) {
            Technology_owned* added = DAOExcel::Technology_owned->New();
            added->Id_savegame = save.Id;
            added->Id_technology = 69;
            added->Active = 1;
            added->Purchasestate = purchased;
            added->Save();
        }
    }
    platform::LogInfo("** Check narrativa by house");
}

}  // namespace DAO
