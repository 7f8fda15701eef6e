// Where the maker's servers are: settings, empty unless someone sets them. Without an address nothing is
// sent.
#pragma once
#include <string>

namespace ServerAddresses {

constexpr const char *server = "SERVER_ADDRESS", *sequelStore = "SEQUEL_STORE_PAGE";

// "https://example.org/" and the name of a page there; empty without a server, or if it isn't https. Only a
// server on this very machine may do without: tests have one.
std::string Page(std::string_view name);
std::string SequelStorePage();
// The game's page on a social network, from the setting FACEBOOK_PAGE, TWITTER_PAGE …
std::string SocialPage(std::string_view network);

}  // namespace ServerAddresses
