// What one can do in each kind of scene, and what is found there. Nobody compares scenes to learn that:
//     if (Loader::Here().vlogs) Add("_record_vlog", recordVlog);
#pragma once
#include <string_view>

#include "services/startup/Escenario.h"

struct SceneKind {
    // People talk about parties and films only where these are, and about yachts everywhere but on one.
    enum class Topic { None, Parties, Films, Yachts };
    enum class Present { None, Game, Song, Recipe };  // the company's person gives one, if asked
    static constexpr int elsewhere = -1;

    Escenario scene = Escenario::Unknown;
    std::string_view file = {}, secondFile = {};  // in assets/scenes

    // ---- At home
    int house = elsewhere;  // its number, from 0
    bool momVisits = false;
    bool showsFreeDesksAbove = false;  // the places for more computers, also from the floor below

    // ---- The interface
    bool hud = true;       // none where the player performs or only watches
    bool phone = true;     // and the list of keys
    bool screens = true;   // about the star and the channel
    bool orders = true;    // what the star is about to do
    bool news = true;      // none but that the two are married
    bool leaveNow = true;  // the time that is left, with the way home; none where a door or the end leads on
    bool isCeremony = false;   // the star is seen in a film, and takes no orders
    bool hasSpeeches = false;  // popups come though the star isn't there

    // ---- With others
    bool vlogs = false;
    bool interviews = false;  // with anybody; a company's person gives one everywhere
    bool dancing = false;     // also without a party of one's own
    Topic topic = Topic::None;
    Present present = Present::None;
    bool paysMore = false;  // for the commissions that one gets there

    // ---- What it is
    bool isFair = false, isRedCarpet = false, isConcertHall = false, isRestaurant = false;
    bool showsFilm = false;     // one sits still, and talks little
    bool isDarkAround = false;  // beyond its open sides is nothing to see

    static const SceneKind& Of(Escenario scene);
    static const SceneKind& Of(std::string_view file);  // Unknown for all that aren't named here
};
