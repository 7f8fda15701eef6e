// The bookshelf: courses, and learning for exams.
#pragma once
#include "world/objects/TActionObject.h"

class TShelvesBooks : public TActionObject {
public:
    void Start() override;
    std::vector<MenuData> Offer() override;
    void OnActionClicked(int action) override;
    void SetBookToPlayer(Character character);
    void RestoreBook();

    Node book, book_l;  // the second part is its first child

private:
    platform::vec3 originalBookPos{0}, originalBookPos2{0};
    platform::quat originalBookRot{1, 0, 0, 0}, originalBookRot2{1, 0, 0, 0};
};
