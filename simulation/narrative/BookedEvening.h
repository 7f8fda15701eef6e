// The evening in the calendar that a story line asks for.
#pragma once

enum class EObjetivo : int;
namespace DAO {
struct Event;
}  // namespace DAO

namespace BookedEvening {

const DAO::Event* For(EObjetivo objective);  // none, until it is booked

}  // namespace BookedEvening
