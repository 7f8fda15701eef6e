#include "services/utilities/Fresh.h"

#include <algorithm>
#include <numeric>

#include "data/DAOExcel.h"
#include "data/tables/Player_data.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"

using platform::Join;

static std::string SavedAs(std::string_view name) {
    return Join("lately_", name);
}

static std::vector<std::int64_t> DrawnLately(const DAO::Player_data* row) {  // the last one first
    std::vector<std::int64_t> lately;
    if (row)
        for (const std::string_view word : platform::Words(row->Value_field))
            if (const auto number = platform::ToWhole(word)) lately.push_back(*number);
    return lately;
}

std::int64_t Fresh::Number(std::string_view name, const std::vector<std::int64_t>& from) {
    if (from.empty()) return 0;
    const std::string savedAs = SavedAs(name);
    DAO::Player_data* row = DAO::DAOExcel::Player_data->getByName_field(savedAs);
    std::vector<std::int64_t> lately = DrawnLately(row);

    std::vector<std::int64_t> fresh = from;
    const std::size_t enough = (from.size() + 2) / 3;
    for (std::size_t i = 0; i < lately.size() && fresh.size() > enough; ++i) std::erase(fresh, lately[i]);
    const std::int64_t drawn = fresh[platform::Random::Shared().Index(fresh.size())];

    constexpr std::size_t longest = 40;
    std::erase(lately, drawn);
    lately.insert(lately.begin(), drawn);
    lately.resize(std::min(lately.size(), longest));
    if (!row) {
        row = DAO::DAOExcel::Player_data->New();
        row->Name_field = savedAs;
    }
    row->Value_field.clear();
    for (const std::int64_t number : lately)
        row->Value_field += Join(row->Value_field.empty() ? "" : " ", number);
    row->Save();
    return drawn;
}

std::string Fresh::Key(std::string_view begin, int first, int last) {
    while (LocaleManager::existsLiteral(Join(begin, last + 1))) ++last;
    std::vector<std::int64_t> numbers(std::size_t(std::max(1, last - first + 1)));
    std::iota(numbers.begin(), numbers.end(), first);
    return Join(begin, Number(begin, numbers));
}

std::string Fresh::LastKey(std::string_view begin) {
    const auto lately = DrawnLately(DAO::DAOExcel::Player_data->getByName_field(SavedAs(begin)));
    return Join(begin, lately.empty() ? 1 : lately.front());
}
