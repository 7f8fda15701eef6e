// The evening that a story line asks for.
#pragma once

enum class EObjetivo : int;
namespace DAO {
struct Event;
}  // namespace DAO

namespace ObjectiveEvening {

const DAO::Event* Booked(EObjetivo objective);  // none, until it is in the calendar and paid
float HallPrice(EObjetivo objective);           // 0 where the player needs no hall
float DaysUntilHall(EObjetivo objective);       // halls are let once in a while

}  // namespace ObjectiveEvening
