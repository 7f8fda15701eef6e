/*
 * Gives the clothes tools one editable view of the Cloth_item table, with columns read and changed
 * by name as text. Load has to come first: it replaces the design rows with the last saved ones,
 * if there are any. Save writes the rows in the form that Load parses again. OptionsOf and Fill
 * turn the values of a column into list entries, and callers rely on their order to get from an
 * index back to a stored value.
 */
#include "tools/clothes/ClothCatalogue.h"

#include <algorithm>
#include <functional>

#include "data/CDAOList.h"
#include "data/DAOExcel.h"
#include "data/OfThisGame.h"
#include "data/tables/Cloth_color.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Moda_brand.h"
#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/ui/widgets/DropDown.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/fashion/ModaSeason.h"
#include "simulation/shops/fashion/ModaStyle.h"

using namespace platform;
using ClothCatalogue::Row;
using DAO::DAOExcel;

// ---- Rows of garments, which only this tool changes

static Path KeptFile() {
    return Files::Data() / "Cloth_item.tsv";
}

void ClothCatalogue::Load() {
    static DAO::OfThisGame<bool> isLoaded;
    // Several components call Load. Only the first call does the work, so a later one can't
    // overwrite rows that were edited since.
    if (*isLoaded) return;
    DAOExcel::loadGame({});
    *isLoaded = true;
    const auto kept = Files::Read(KeptFile());
    // Without a saved file the design rows stay as they are.
    if (!kept) return;
    DAO::CDAOList clothes;
    // The file holds just column names and rows, so the line that names the table is put before
    // them for the parser.
    clothes.parse(Join(DAO::CDAOList::_tableNameStart, Row::tableName, "\n", *kept),
                  Files::Data().string() + "/");
    for (const DAO::TextFlaw& flaw : clothes.flaws()) LogError(flaw.text);
    // Emptied first, so that garments deleted in an earlier run don't come back from the design
    // table.
    DAOExcel::Cloth_item->clear();
    DAOExcel::load(clothes);
}
std::vector<Row*> ClothCatalogue::All() {
    std::vector<Row*> all;
    // These are the table's own rows and not copies, so a change through them is what Save writes.
    for (const Row* row : DAOExcel::Cloth_item->fill()) all.push_back(const_cast<Row*>(row));
    return all;
}
Row& ClothCatalogue::Add() {
    return *DAOExcel::Cloth_item->New();
}
void ClothCatalogue::Delete(Row& row) {
    row.Delete();
}

void ClothCatalogue::Save() {
    const DAO::TableLayout& layout = Row::layout();
    std::string text = layout.getColumnNames() + "\n";
    for (const Row* row : All()) {
        layout.formatData(*row, text);
        text += '\n';
    }
    const Path file = KeptFile();
    if (Files::Write(file, text))
        LogInfo("The clothes are saved in ", file.string());
    else
        LogError("The clothes could not be saved: ", Files::Problem());
}

// ---- Reading and changing a column of a row

static int FindColumn(std::string_view name) {
    const auto columns = Row::layout().columns;
    const auto found = std::ranges::find_if(
        columns, [&](const DAO::Column& column) { return Lower(column.name) == Lower(name); });
    // This position serves both the layout and the split text in ValueOf, so the two must keep the
    // same column order.
    return found == columns.end() ? -1 : int(found - columns.begin());
}

bool ClothCatalogue::Change(Row& row, std::string_view column, std::string_view value) {
    const DAO::TableLayout& layout = Row::layout();
    const int index = FindColumn(column);
    if (index < 0) return false;
    const auto whole = ToWhole(value);
    const auto number = ToNumber(value);
    // Only the conversion that fits the kind counts: "12.5" is refused for an Integer column but
    // taken for a Float one. An Id is refused without a log entry, so copying a row column by
    // column leaves the new row its own id.
    switch (layout.columns[std::size_t(index)].kind) {
        case DAO::ColumnKind::Id:
            return false;
        case DAO::ColumnKind::Integer:
            if (whole) return layout.set(row, index, *whole), true;
            break;
        case DAO::ColumnKind::Float:
            if (number) return layout.set(row, index, float(*number)), true;
            break;
        case DAO::ColumnKind::Text:  // tabs separate the columns
            // A tab left in a text would shift the columns after it when the row is split again.
            return layout.set(row, index, std::string_view(Replace(std::string(value), "\t", " "))), true;
    }
    LogInfo("Alert! value not accepted: \"", value, "\" is no number for ", column);
    return false;
}

std::string ClothCatalogue::ValueOf(const Row& row, std::string_view column) {
    std::string text;
    // Formats the whole row as Save does, then picks the piece at the column's position. An
    // unknown column gives an empty text.
    Row::layout().formatData(row, text);
    const int index = FindColumn(column);
    return index < 0 ? "" : std::string(Split(text, '\t').at(std::size_t(index)));
}

// ---- The values that a column can have

template <class E>
static ClothCatalogue::Options NamesOfAll(bool byNumber) {
    ClothCatalogue::Options options, last;
    // Members -1, 0, 1 come out as 0, 1, -1, so index and value agree from 0 up. The editor's
    // GetSelection needs this, as it casts the list index to ClothType.
    for (const EnumMember& member : AllOf<E>())  // None is -1 and comes last
        (member.value < 0 ? last : options)
            .push_back({std::string(member.name), byNumber ? Join(member.value) : std::string(member.name)});
    options.insert(options.end(), last.begin(), last.end());
    return options;
}

ClothCatalogue::Options ClothCatalogue::OptionsOf(std::string_view column) {
    const std::string name = Lower(column);
    // Type and dresscode store the number of a member, season and style_1 its name. A column that
    // isn't known here gets an empty list.
    if (name == "type") return NamesOfAll<ClothType>(true);
    if (name == "dresscode") return NamesOfAll<ClothDAO::Dresscode>(true);
    if (name == "season") return NamesOfAll<ModaSeason>(false);
    if (name == "style_1") return NamesOfAll<ModaStyle>(false);
    if (name == "sex") return {{"Male", "0"}, {"Female", "1"}, {"Both", "2"}};
    Options options;
    if (name == "brand")
        for (const DAO::Moda_brand* brand : DAOExcel::Moda_brand->fill())
            options.push_back({Join(brand->Brand, "(", brand->Id, ")"), Join(brand->Id)});
    if (name == "color_1" || name == "color_2")
        for (const DAO::Cloth_color* colour : DAOExcel::Cloth_color->fill())
            options.push_back({Join(colour->Name, "(", colour->Value, ")"), colour->Name});
    return options;
}

void ClothCatalogue::Fill(DropDown& list, const Options& options, std::string_view blank) {
    std::vector<DropDown::Entry> entries;
    // A blank entry moves the options up by one: entry 3 is then options[2].
    if (!blank.empty()) entries.push_back({std::string(blank), {}});
    for (const Option& option : options) entries.push_back({option.text, {}});
    list.SetOptions(std::move(entries));
    list.chosen = 0;
}
