#include "data/IdIndex.h"

#include <algorithm>

namespace DAO {

void IdIndex::set(std::int64_t id, std::uint32_t number) {
    if (std::uint64_t(id) >= near_.size() && std::uint64_t(id) < 4 * count_ + 64) {
        near_.resize(std::max<std::uint64_t>(2 * near_.size(), id + 1), none);
        std::erase_if(far_, [this](const auto& entry) {
            if (std::uint64_t(entry.first) >= near_.size()) return false;
            near_[entry.first] = entry.second;
            return true;
        });
    }
    std::uint32_t& place =
        std::uint64_t(id) < near_.size() ? near_[id] : far_.try_emplace(id, none).first->second;
    if (place == none) ++count_;
    place = number;
}

void IdIndex::remove(std::int64_t id) {
    if (find(id) == none) return;
    --count_;
    if (std::uint64_t(id) < near_.size())
        near_[id] = none;
    else
        far_.erase(id);
}

void IdIndex::clear() {
    near_.clear();
    far_.clear();
    count_ = 0;
}

}  // namespace DAO
