// Finds a row by its id. Ids are given out one after another, so most stand in a plain array; the few
// far ones are hashed.
#pragma once
#include <cstdint>
#include <unordered_map>
#include <vector>

namespace DAO {

class DAOData;

class IdIndex {
public:
    DAOData* find(std::int64_t id) const {
        if (std::uint64_t(id) < near_.size()) return near_[id];
        if (far_.empty()) return nullptr;
        const auto found = far_.find(id);
        return found == far_.end() ? nullptr : found->second;
    }
    void set(std::int64_t id, DAOData* row);  // none takes it out
    void clear();

private:
    std::vector<DAOData*> near_;
    std::unordered_map<std::int64_t, DAOData*> far_;
    std::uint64_t count_ = 0;  // how many came; they decide how far the array goes
};

}  // namespace DAO
