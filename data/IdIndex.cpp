/*
 * Keeps row pointers in an array that grows with the rows, and the rest in a map.
 */
#include "data/IdIndex.h"

#include <algorithm>

namespace DAO {

void IdIndex::set(std::int64_t id, DAOData* row) {
    if (row) ++count_;
    // The first row allows ids up to 67, since 4 * 1 + 64 is 68. Negative ids become huge here and
    // stay hashed.
    if (std::uint64_t(id) >= near_.size() && std::uint64_t(id) < 4 * count_ + 64) {
        near_.resize(std::max<std::uint64_t>(2 * near_.size(), id + 1));
        std::erase_if(far_, [this](const auto& entry) {
            if (std::uint64_t(entry.first) >= near_.size()) return false;
            near_[entry.first] = entry.second;
            return true;
        });
    }
    if (std::uint64_t(id) < near_.size())
        near_[id] = row;
    else if (row)
        far_[id] = row;
    else
        far_.erase(id);
}

void IdIndex::clear() {
    near_.clear();
    far_.clear();
    count_ = 0;
}

}  // namespace DAO
