// Shows and changes one garment. Each field, list and switch below it bears the name of the column that it
// stands for.
#pragma once
#include <map>
#include <string>
#include <string_view>
#include <vector>

#include "data/Link.h"
#include "platform/core/Event.h"
#include "platform/scene/Component.h"
#include "tools/clothes/ClothCatalogue.h"

class ClothRowPanel : public platform::Component {
public:
    platform::Event<std::string_view> changed;  // the column

    void Show(DAO::Cloth_item* row);  // or none
    DAO::Link<DAO::Cloth_item> current;

    void Awake() override;

private:
    void Change(const std::string& column, std::string_view value);
    std::map<std::string, ClothCatalogue::Options> options_;
};
