// How the player lives: the nature of the star, and what the player does more often than others. Each kind of
// channel has a life of its own, so that whole games differ from each other.
#pragma once
#include <cstdint>
#include <string_view>

enum class ChannelType : int;

struct WayOfLife {
    std::string_view nature;  // by its name on the page of a new game
    int filmsItself;          // one of so many own videos films itself, as soon as the star can do that
    int teamDecides;          // one of so many videos of teammates is set up by the teammate
    bool partiesOften;        // goes out whenever there is money for it, and not only if fans ask for it
    bool promotesOften;
    bool leavesOften;  // saves the game after each evening out, leaves it and comes back

    // The seed of a careless player gives the channel one of the other lives.
    static void Choose(ChannelType type, std::uint64_t seed = 0);
    static const WayOfLife& Own();
};
