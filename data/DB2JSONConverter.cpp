/*
 * Fills the game's stores from an SQLite file, table by table. ConvertDB starts from empty stores,
 * opens the file and walks through DAOExcel::layouts; for each table that isn't read-only, Import
 * builds a list of rows together with its pool, and the store loads both. The layout gives the
 * name to look for, the columns to match and the kind by which Take reads a field. Statements must
 * be finished before the database is closed, and the database closed before SQLite shuts down; the
 * smart pointers and the inner block keep that order.
 */
#include "data/DB2JSONConverter.h"

#include <sqlite3.h>

#include <memory>

#include "data/DAOExcel.h"
#include "data/ReadRows.h"
#include "data/TableStore.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"

namespace DAO {
namespace {

// One deleter serves both smart pointers; the overload follows from the type of the pointer.
struct Close {
    void operator()(sqlite3* database) const { sqlite3_close(database); }
    void operator()(sqlite3_stmt* statement) const { sqlite3_finalize(statement); }
};
using Database = std::unique_ptr<sqlite3, Close>;
using Statement = std::unique_ptr<sqlite3_stmt, Close>;

// In the database of an old save, most columns have our names in lower case. These have other names.
const std::map<std::string_view, std::string_view> oddColumns = {
    {"Channel.ContentDesire", "contentDesire"},   {"Channel.PublicationDesire", "publicationDesire"},
    {"Channel.ExposureDesire", "exposureDesire"}, {"Channel.Content_down", "Content_down"},
    {"Channel.Content_up", "Content_up"},         {"Channel.Publication_down", "Publication_down"},
    {"Channel.Publication_up", "Publication_up"}, {"Channel.Exposure_down", "Exposure_down"},
    {"Channel.Exposure_up", "Exposure_up"},       {"Collaborator_contract.Hater_blocked", "Hater_blocked"},
    {"Moda_set.Photo_Plane", "Photo_Plane"},      {"Notificaciones.FromRelation", "fromRelation"},
    {"Notificaciones.ToRelation", "toRelation"},  {"Notificaciones.DeliveryDate", "deliveryDate"},
    {"Video.Bufmodificator", "Bufmodificator"},   {"Situation_card_discovery.Id", "id_situation"},
};

// Looks up table and column together, since a name can be odd in one table alone:
// Situation_card_discovery.Id gives "id_situation", while an Id elsewhere gives "id".
std::string OldName(const TableLayout& layout, const Column& column) {
    const auto odd = oddColumns.find(platform::Join(layout.name, ".", column.name));
    return odd == oddColumns.end() ? platform::Lower(column.name) : std::string(odd->second);
}

// True if the database holds a real table of this name. Views and virtual tables don't count.
bool IsTable(sqlite3* database, const std::string& name) {
    sqlite3_stmt* made = nullptr;
    sqlite3_prepare_v2(database,
                       "select 1 from sqlite_master where type = 'table' and sql not like 'create virtual%' "
                       "and lower(name) = ?",
                       -1, &made, nullptr);
    // A failed prepare leaves the pointer null, and the table then counts as absent.
    const Statement find(made);
    return find && sqlite3_bind_text(made, 1, name.data(), name.size(), SQLITE_STATIC) == SQLITE_OK &&
           sqlite3_step(made) == SQLITE_ROW;
}

// SQLite converts a stored value to the type asked for, so a NULL number arrives as 0. A NULL text
// sets nothing and leaves the field as the pool made it.
void Take(DAOData& row, const TableLayout& layout, int column, sqlite3_stmt* from, int field) {
    switch (layout.columns[column].kind) {
        case ColumnKind::Id:
        case ColumnKind::Integer:
            layout.set(row, column, std::int64_t(sqlite3_column_int64(from, field)));
            break;
        case ColumnKind::Float:
            layout.set(row, column, float(sqlite3_column_double(from, field)));
            break;
        case ColumnKind::Text:
            // The text is fetched before its length, because fetching it may convert the value and
            // change the number of bytes.
            if (const unsigned char* text = sqlite3_column_text(from, field))
                layout.set(
                    row, column,
                    std::string_view(reinterpret_cast<const char*>(text), sqlite3_column_bytes(from, field)));
            break;
    }
}

ReadRows Import(sqlite3* database, const TableLayout& layout) {
    auto rows = std::make_shared<std::vector<DAOData*>>();
    RowPool pool(layout);
    const std::string name = platform::Lower(layout.name);
    sqlite3_stmt* made = nullptr;
    // Without such a table `made` stays null, no column is matched, and an empty list goes back.
    if (IsTable(database, name))
        sqlite3_prepare_v2(database, ("select * from " + name).c_str(), -1, &made, nullptr);
    const Statement select(made);

    // Names are matched once, before the loop over the rows, which then works with column numbers
    // alone.
    std::vector<std::pair<int, int>> fields;  // the column of the result, and ours
    std::map<std::string, int> places;
    for (int i = 0; i < sqlite3_column_count(made); ++i) places[sqlite3_column_name(made, i)] = i;
    for (std::size_t i = 0; i < layout.columns.size(); ++i)
        if (const auto place = places.find(OldName(layout, layout.columns[i])); place != places.end())
            fields.emplace_back(place->second, i);

    while (made && sqlite3_step(made) == SQLITE_ROW) {
        rows->push_back(pool.make());
        for (const auto [field, column] : fields) Take(*rows->back(), layout, column, made, field);
    }
    return {std::move(rows), std::move(pool)};
}

}  // namespace

void DB2JSONConverter::ConvertDB(const std::string& path) {
    DAOExcel::createEmpty();
    {
        sqlite3* opened = nullptr;
        const int result = sqlite3_open_v2(path.c_str(), &opened, SQLITE_OPEN_READONLY, nullptr);
        // SQLite usually hands out a connection even when opening fails, so it is owned before the
        // result is looked at.
        const Database database(opened);
        if (result != SQLITE_OK)
            return platform::LogWarning(path, ": no old save either: ", sqlite3_errstr(result));
        for (const TableLayout* layout : DAOExcel::layouts)
            if (!layout->isReadOnly) layout->store()->load(Import(opened, *layout));
    }
    sqlite3_shutdown();
}

}  // namespace DAO
