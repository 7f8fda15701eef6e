// Games, songs and dishes each have their own genres; those of dishes are cuisines.
#pragma once
#include <vector>

namespace DAO {
struct Gaming_genre;
}
enum class ChannelType : int;

const std::vector<const DAO::Gaming_genre*>& GenresOf(ChannelType channel);
