// What concerts, restaurant nights and fashion shows that the player puts on have in common.
#pragma once
#include <optional>
#include <span>
#include <string>
#include <string_view>
#include <vector>

#include "simulation/stories/EventDAO.h"

namespace OwnEvening {

int FreeDay(int daysAhead);  // the first from then on without an event
// For planners: where one of these days is taken, the next free one, each once.
std::vector<int> DaysOnOffer(std::span<const int> daysAhead);
// "In 2 days, 20:00"
std::string DateOnOffer(std::string_view textKey, EventDAO::EType type, int day);
// From now on, if the last one was planned on that day. `frequency`: days between two.
float DaysUntilNext(std::optional<float> last, int frequency);
// The evening itself, and the day from which another one can be planned.
void NoteInAgenda(const DAO::Event& event, float dayOfNext, std::string_view nextIsPossible,
                  const std::string& extra = {});

// What people say of it afterwards: praise from a C on.
bool WentWell(const DAO::Event& event);

}  // namespace OwnEvening
