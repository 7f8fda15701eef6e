// A table of the restaurant: lines of fields between commas, below a line of names. Blank lines don't count.
// What can't be read throws, and says where it stands:
//     for (const KitchenTable::Row& row : KitchenTable("Tools").rows) tool.CookTime = row.Number(2);
#pragma once
#include <string>
#include <string_view>
#include <vector>

class KitchenTable {
public:
    class Row {
    public:
        Row(std::string where, std::string_view line);
        bool IsEmpty(int column) const { return Text(column).empty(); }
        const std::string& Text(int column) const;
        int Whole(int column) const;
        int WholeOr(int column, int otherwise) const { return IsEmpty(column) ? otherwise : Whole(column); }
        float Number(int column) const;
        float NumberOr(int column, float otherwise) const {
            return IsEmpty(column) ? otherwise : Number(column);
        }
        std::vector<int> Wholes(int column) const;  // between bars: "2|5"
        [[noreturn]] void Refuse(int column, std::string_view why) const;

    private:
        int ToWhole(int column, std::string_view text) const;

        std::string where_;  // file and line
        std::vector<std::string> fields_;
    };

    explicit KitchenTable(std::string_view name);  // of the file
    KitchenTable(std::string_view name, std::string_view text);

    std::vector<Row> rows;
};
