// All rows of one table, whatever its type: keeps them by id and in order, and answers questions.
// The game uses it through `Store`, which gives the rows their type.
#pragma once
#include <cstdint>
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "data/TableLayout.h"

namespace DAO {

struct ReadRows;

class TableStore {
public:
    using Snapshot = std::shared_ptr<const std::vector<DAOData*>>;
    using Test = std::function<bool(const DAOData&)>;
    using Comparison = std::function<int(const DAOData&, const DAOData&)>;  // below, at or above 0

    explicit TableStore(const TableLayout& layout);
    TableStore(const TableStore&) = delete;
    virtual ~TableStore();

    const TableLayout& layout;

    void clear();               // ids go on from where they were
    void load(ReadRows tabla);  // the rows that a text holds for this table
    void save(DAOData& row, bool autoinc);
    bool Delete(const DAOData& row);  // whatever row stands under its id
    std::size_t size() const;

    // The rows as they stand now. A change makes a new list, so one can change the table while going
    // through it.
    Snapshot rows() const;

protected:
    DAOData* make();
    DAOData* copy(const DAOData& row);
    DAOData* find(std::int64_t id) const;
    DAOData* find(std::string_view key) const;

    // By the number of a column.
    DAOData* first(int column, std::int64_t value) const;
    DAOData* first(int column, float value) const;
    DAOData* first(int column, std::string_view value) const;
    std::vector<DAOData*> all(int column, std::int64_t value) const;
    std::vector<DAOData*> all(int column, float value) const;
    std::vector<DAOData*> all(int column, std::string_view value) const;

    std::vector<DAOData*> choose(const Test& pred, const Comparison& comp, int limit, bool isShuffle) const;
    virtual void findNamedRows() {}

private:
    void autoincrement(DAOData& row);

    struct Content;
    std::unique_ptr<Content> content_;
};

}  // namespace DAO
