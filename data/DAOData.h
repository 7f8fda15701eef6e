// The base of every row.
#pragma once
#include <cstdint>

namespace DAO {

class TableStore;

// The id of a row: reads as a number, and can be set only while it is 0.
class RowId {
public:
    RowId() = default;
    RowId(const RowId&) = default;
    RowId& operator=(const RowId&) = delete;
    RowId& operator=(std::int64_t id) {
        if (id_ != 0) ThrowAlreadySet();
        id_ = id;
        return *this;
    }
    operator std::int64_t() const { return id_; }

private:
    friend class TableStore;
    friend struct TableLayout;
    [[noreturn]] static void ThrowAlreadySet();
    std::int64_t id_ = 0;
};

// A row knows the table that made it and saves itself there, so that a row of a game left behind
// never gets into the tables of the next one.
class DAOData {
public:
    static constexpr char fieldSeparator = '\t';

    DAOData() = default;
    DAOData(const DAOData&) {}  // a copy belongs to no table yet
    DAOData& operator=(const DAOData&) = delete;

    void Save();    // puts the row into its table; a row without an id gets the next one
    void Delete();  // takes it out again; it stays readable until a thousand more of its table are deleted

private:
    friend class TableStore;
    TableStore* table_ = nullptr;
    std::uint32_t place_ = 0;  // in the table's order
};

}  // namespace DAO
