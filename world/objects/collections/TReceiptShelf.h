// The cookbook on the shelf: cook for a video, or think up a recipe.
#pragma once
#include "world/objects/TActionObject.h"

class TReceiptShelf : public TActionObject {
public:
    void Start() override;
    std::vector<MenuData> Offer() override;
    void OnActionClicked(int action) override;

    static MenuData InventOption(int id);
    static bool Invent();  // opens the page for a new recipe; false if something else comes first

    Node trDestiny;
};
