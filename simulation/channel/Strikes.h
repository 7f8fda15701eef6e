// Trouble over copyright, and the three ways out of it.
#pragma once

namespace DAO {
struct Video;
}

namespace Strikes {

bool IsOpen(const DAO::Video& video);
bool CanAppeal(const DAO::Video& video);
bool CanDelete(const DAO::Video& video);  // hardly anybody has seen it

// Each is true if the strike is gone by it.
bool Pay(DAO::Video& video);
bool Appeal(DAO::Video& video);  // the network tries, once
bool Delete(DAO::Video& video);

}  // namespace Strikes
