// A recipe that the player's star thinks or has thought over, and nobody has tasted yet. Saves keep it, as a
// row that never comes out; the cookbook leaves it out.
#pragma once

class VidstarController;

class RecipeToTaste {
public:
    static void Serve(const VidstarController& cook);
    static void ServeAgain(VidstarController& cook);  // after loading, or coming home
    static void Clear();                              // it is kept or thrown away
};
