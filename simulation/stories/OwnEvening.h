// What concerts, restaurant nights and fashion shows that the player puts on have in common.
#pragma once
#include <optional>
#include <string>
#include <string_view>

namespace DAO {
struct Event;
}

namespace OwnEvening {

int FreeDay(int daysAhead);        // the first from then on without an event
int DaysUntilFree(int daysAhead);  // in how many days that is
// From now on, if the last one was planned on that day. `frequency`: days between two.
float DaysUntilNext(std::optional<float> last, int frequency);
// The evening itself, and the day from which another one can be planned.
void NoteInAgenda(const DAO::Event& event, float dayOfNext, std::string_view nextIsPossible,
                  const std::string& extra = {});

}  // namespace OwnEvening
