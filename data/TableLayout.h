// What a table looks like: its columns, and the work on one row that follows from them. The
// layouts are generated from data/tables/*.schema.
#pragma once
#include <array>
#include <cstdint>
#include <new>
#include <span>
#include <string>
#include <string_view>

#include "data/DAOData.h"

namespace DAO {

enum class ColumnKind : std::uint8_t { Id, Integer, Float, Text };

struct Column {
    const char* name;
    ColumnKind kind;
    std::uint32_t offset;  // within the row
    const char*
        refersTo;  // "Company_data": its ids; "Cloth_color.Name"; "texts": keys of the text table; or null
    bool mayHoldOthers;  // other values too
};

// How the fields of one text stand to the columns of the table: for every field of its header the
// number of the column that takes it, or -1. No row has more fields than fit here.
using Traductor = std::array<std::int16_t, 100>;

struct TableLayout {
    const char* name;
    bool isReadOnly;  // design data; the others make up a save
    bool isKeyedByText;
    std::span<const Column> columns;
    std::span<const char* const> namedRows;  // of a table keyed by text: the rows that code asks for
    std::uint32_t rowSize;
    DAOData* (*construct)(void* place);
    DAOData* (*copy)(void* place, const DAOData& row);
    void (*destroy)(DAOData& row);
    TableStore* (*store)();  // what the registry holds
    TableStore* (*renew)();  // puts a new, empty store there
    void (*drop)();          // leaves none there

    void set(DAOData& row, int column, std::int64_t value) const;  // Id and whole numbers
    void set(DAOData& row, int column, float value) const;
    void set(DAOData& row, int column, std::string_view value) const;

    std::string getColumnNames() const;
    void formatData(const DAOData& row, std::string& to) const;
    int fillTraductor(std::string_view campos, Traductor& traductor) const;  // the number of fields

    enum class Parsed { Whole, TooShort, Fraction, NotANumber };  // where a number can't be read stands 0
    struct Outcome {
        Parsed parsed;
        int field;  // the faulty one, or how many there are
    };
    Outcome parseData(DAOData& row, std::string_view tsv, const Traductor& traductor,
                      int numberOfFields) const;

private:
    Parsed takeField(DAOData& row, int column, const char*& at, const char* last) const;
};

// The parts of a layout that depend on the type of the row.
template <class Row>
struct RowWork {
    static DAOData* construct(void* place) { return new (place) Row; }
    static DAOData* copy(void* place, const DAOData& row) {
        return new (place) Row(static_cast<const Row&>(row));
    }
    static void destroy(DAOData& row) { static_cast<Row&>(row).~Row(); }
};

}  // namespace DAO
