// Makes up names from the words of Gaming_name_generation.
#pragma once
#include <functional>
#include <string>

namespace DAO {
struct Gaming_name_generation;
}
enum class ChannelType : int;

namespace Words {

using Test = std::function<bool(const DAO::Gaming_name_generation& word)>;
std::string Pick(ChannelType channel, int place, const Test& fits);  // empty if nothing fits
// One word for each place from 1 on, joined by blanks.
std::string Join(ChannelType channel, int places, const Test& fits);

}  // namespace Words
