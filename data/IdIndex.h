// Finds a number by an id. Ids are given out one after another, so most stand in a plain array; the
// few far ones are hashed.
#pragma once
#include <cstdint>
#include <unordered_map>
#include <vector>

namespace DAO {

class IdIndex {
public:
    static constexpr std::uint32_t none = ~0u;

    std::uint32_t find(std::int64_t id) const {
        if (std::uint64_t(id) < near_.size()) return near_[id];
        if (far_.empty()) return none;
        const auto found = far_.find(id);
        return found == far_.end() ? none : found->second;
    }
    void set(std::int64_t id, std::uint32_t number);
    void remove(std::int64_t id);
    void clear();

private:
    std::vector<std::uint32_t> near_;
    std::unordered_map<std::int64_t, std::uint32_t> far_;
    std::uint64_t count_ = 0;
};

}  // namespace DAO
