#include "data/CDAOList.h"

#include <algorithm>
#include <stdexcept>

#include "data/DAOExcel.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"

namespace DAO {
namespace {

constexpr std::size_t mostFlaws = 20;

int FindTable(std::string_view name) {
    static const std::map<std::string_view, int> numbers = [] {
        std::map<std::string_view, int> found;
        for (int i = 0; i < tableCount; ++i) found[DAOExcel::layouts[i]->name] = i;
        return found;
    }();
    const auto found = numbers.find(name);
    return found == numbers.end() ? -1 : found->second;
}

class Reader {
public:
    Reader(CDAOList& list, std::vector<TextFlaw>& flaws, std::string_view source)
        : list_(list), flaws_(flaws), source_(source) {}

    void read(std::string_view data) {
        while (!data.empty()) {
            const std::size_t end = std::min(data.find('\n'), data.size());
            std::string_view line = data.substr(0, end);
            data.remove_prefix(std::min(end + 1, data.size()));
            while (line.ends_with('\r')) line.remove_suffix(1);
            while (line.starts_with('\r')) line.remove_prefix(1);
            ++line_;
            if (line.starts_with(CDAOList::_tableNameStart))
                begin(line.substr(3));
            else if (!line.empty() && table_ >= 0)
                takeLine(line);
        }
        convertTable();
    }

private:
    void begin(std::string_view name) {
        convertTable();
        currentTableName_ = name;
        tableLine_ = line_;
        table_ = FindTable(name);
        if (table_ < 0) {
            note(TextFlaw::UnknownTable, "there is no such table");
            return;
        }
        layout_ = DAOExcel::layouts[table_];
        pool_.emplace(*layout_);
        currentTable_ = std::make_shared<std::vector<DAOData*>>();
        awaitsHeader_ = true;
    }

    void takeLine(std::string_view line) {
        try {
            if (awaitsHeader_)
                takeHeader(line);
            else
                takeRow(line);
        } catch (const std::out_of_range& error) {
            throw std::runtime_error(platform::Join(place(), error.what()));
        }
    }

    void takeHeader(std::string_view line) {
        awaitsHeader_ = false;
        numberOfFields_ = layout_->fillTraductor(line, traductor_);
        if (std::find(traductor_.begin(), traductor_.end(), 0) == traductor_.end())
            note(TextFlaw::NoId, "the header names no column Id");
        const std::vector<std::string_view> names =
            platform::Split(platform::Trim(line), DAOData::fieldSeparator);
        for (int i = 0; i < numberOfFields_; ++i)
            if (traductor_[i] < 0)
                note(TextFlaw::UnknownColumn, platform::Join("there is no column ", names[i]));
    }

    void takeRow(std::string_view line) {
        DAOData* row = pool_->make();
        const auto [parsed, field] = layout_->parseData(*row, line, traductor_, numberOfFields_);
        if (parsed == TableLayout::Parsed::TooShort) {
            pool_->dropLast();
            if (note(TextFlaw::ShortRow, platform::Join("a row has ", field, " fields of ", numberOfFields_)))
                platform::LogInfo("<color=yellow>Wrong parse data ", layout_->name, " ", field, " < ",
                                  numberOfFields_, "</color>");
            return;
        }
        const char* name =
            parsed == TableLayout::Parsed::Whole ? "" : layout_->columns[traductor_[field]].name;
        if (parsed == TableLayout::Parsed::NotANumber)
            note(TextFlaw::NotANumber, platform::Join(name, " is not a number"));
        if (parsed == TableLayout::Parsed::Fraction)
            note(TextFlaw::Fraction, platform::Join(name, " is not a whole number"));
        currentTable_->push_back(row);
    }

    void convertTable() {
        if (table_ >= 0) list_.lists[table_].emplace(ReadRows{std::move(currentTable_), std::move(pool_)});
        table_ = -1;
    }

    std::string place() const {
        if (source_.ends_with('/'))
            return platform::Join(source_, currentTableName_, ".tsv:", line_ - tableLine_, ": ");
        return platform::Join(source_, ":", line_, ": table ", currentTableName_, ": ");
    }

    // Harmless flaws fill at most half of the list, so that there is room for grave ones.
    bool note(TextFlaw::Kind kind, std::string_view what) {
        const bool isGrave = kind == TextFlaw::NotANumber || kind == TextFlaw::NoId;
        if (flaws_.size() >= (isGrave ? 2 * mostFlaws : mostFlaws)) return false;
        flaws_.push_back({kind, place().append(what)});
        return true;
    }

    CDAOList& list_;
    std::vector<TextFlaw>& flaws_;
    std::string_view source_, currentTableName_;
    int line_ = 0, tableLine_ = 0;
    int table_ = -1;
    const TableLayout* layout_ = nullptr;
    std::optional<RowPool> pool_;
    std::shared_ptr<std::vector<DAOData*>> currentTable_;
    bool awaitsHeader_ = false;
    Traductor traductor_;
    int numberOfFields_ = 0;
};

}  // namespace

std::string CDAOList::formatData() const {
    std::string text;
    for (int i = 0; i < tableCount; ++i) {
        if (!lists[i] || lists[i]->rows->empty()) continue;
        const TableLayout& layout = *DAOExcel::layouts[i];
        text.append(_tableNameStart)
            .append(layout.name)
            .append("\n")
            .append(layout.getColumnNames())
            .append("\n");
        for (const DAOData* row : *lists[i]->rows) {
            layout.formatData(*row, text);
            text += '\n';
        }
        text += '\n';
    }
    return text;
}

void CDAOList::parse(std::string_view data, std::string_view source) {
    Reader(*this, flaws_, source).read(data);
}

}  // namespace DAO
