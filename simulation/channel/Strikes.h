// Trouble over copyright, and the three ways out of it.
#pragma once
#include <cstdint>

namespace DAO {
struct Video;
}

namespace Strikes {

bool IsOpen(const DAO::Video& video);
bool CanAppeal(const DAO::Video& video);
bool CanDelete(const DAO::Video& video);  // hardly anybody has seen it
// There are three: what this Vidstar films now can't go online until one is settled.
bool ForbidPublishing(std::int64_t channel, std::int64_t vidstar);

// Each is true if the strike is gone by it.
bool Pay(DAO::Video& video);
bool Appeal(DAO::Video& video);  // the network tries, once
bool Delete(DAO::Video& video);

}  // namespace Strikes
