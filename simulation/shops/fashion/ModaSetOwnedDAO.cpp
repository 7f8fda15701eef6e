#include "simulation/shops/fashion/ModaSetOwnedDAO.h"

#include "data/DAOExcel.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Moda_set_owned.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/market/HouseData.h"
#include "simulation/shops/Shelf.h"

using DAO::Moda_set_owned;
using Outfits = Shelf<Moda_set_owned, &Moda_set_owned::Id_set, &Moda_set_owned::Purchase_state>;

void ModaSetOwnedDAO::AddPurchasedSet(std::int64_t id, PuchaseState state, bool borrowed) {
    if (isSetOwned(id) != PuchaseState::NotOwned)
        return platform::LogError("outfit ", id, " is owned already: it isn't bought again");
    Outfits::Add(id, state, borrowed).Save();
}
void ModaSetOwnedDAO::SetSetOwnedState(std::int64_t id, PuchaseState state) {
    Outfits::SetState(id, state);
}
PuchaseState ModaSetOwnedDAO::isSetOwned(std::int64_t id) {
    return Outfits::StateOf(id);
}
ModaSetOwnedDAO::Owneds ModaSetOwnedDAO::GetSetsOwned() {
    return Outfits::All();
}
ModaSetOwnedDAO::Owneds ModaSetOwnedDAO::GetSetsOwned(PuchaseState state) {
    return Outfits::In(state);
}
int ModaSetOwnedDAO::GetSetsOwnedCount() {
    return int(Outfits::OnShow().size());
}
bool ModaSetOwnedDAO::IsUsedByActiveStory(std::int64_t id) {
    return ShelfRules::IsUsedByActiveStory(id);
}
void ModaSetOwnedDAO::FreeBorrowedSet(std::int64_t id) {
    const auto outfit = DAO::DAOExcel::Moda_set->getByid(id);
    if (outfit && outfit->User_created == 0) Outfits::GiveBack(ChannelType::Moda, id, outfit->Name);
}
int ModaSetOwnedDAO::FreeSetsSpace() {
    return Outfits::FreeSpace(HouseData::conjuntosSpace);
}
std::string ModaSetOwnedDAO::HowToMakeRoom() {
    return ShelfRules::HowToMakeRoom(FreeSetsSpace(), "moda_no_set_space_text", "moda_no_set_space_more");
}
