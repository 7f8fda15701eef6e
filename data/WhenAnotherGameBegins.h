// For statics that others reach by their plain name, and so can't be an OfThisGame: the class's .cpp says how
// they are forgotten whenever the tables are made anew.
//     static const DAO::WhenAnotherGameBegins forget([] { Wedding::justMarriedVidstarID = -1; });
#pragma once

namespace DAO {

struct WhenAnotherGameBegins {
    explicit WhenAnotherGameBegins(void (*forget)());
    static void Now();
};

}  // namespace DAO
