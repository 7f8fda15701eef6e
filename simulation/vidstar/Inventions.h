// Recipes, outfits and songs that are being thought up, or wait to be looked at: a save keeps how far they
// are.
#pragma once

namespace Inventions {

void Note();    // into the rows of a save
void TakeUp();  // from them, after loading

}  // namespace Inventions
