#include "simulation/shops/Words.h"

#include <cctype>

#include "data/DAOExcel.h"
#include "data/tables/Gaming_name_generation.h"
#include "platform/core/Random.h"

std::string Words::Pick(ChannelType channel, int place, const Test& fits) {
    std::vector<const DAO::Gaming_name_generation*> words;
    for (const DAO::Gaming_name_generation* word : DAO::DAOExcel::Gaming_name_generation->fill())
        if (word->Channel_type == std::int64_t(channel) && word->Position == place && fits(*word))
            words.push_back(word);
    return words.empty() ? std::string() : words[platform::Random::Shared().Index(words.size())]->Name;
}

std::string Words::Join(ChannelType channel, int places, const Test& fits) {
    std::string name;
    for (int place = 1; place <= places; ++place) {
        const std::string word = Pick(channel, place, fits);
        if (!name.empty() && !name.ends_with(' ') && !word.empty()) name += ' ';
        name += word;
    }
    for (std::size_t i = 0; i < name.size(); ++i)
        if (i == 0 || name[i - 1] == ' ') name[i] = char(std::toupper(static_cast<unsigned char>(name[i])));
    return name;
}
