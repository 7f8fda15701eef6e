/*
 * Ties the widgets below this object to the columns of one garment, matched by object name. Awake
 * connects each field, toggle and list to Change, which writes straight into the current row and
 * raises changed only if the catalogue took the value. Show picks the row and fills the widgets
 * from it, or blanks them for null. Nothing is written to disk here.
 */
#include "tools/clothes/ClothRowPanel.h"

#include "data/tables/Cloth_item.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/DropDown.h"
#include "platform/ui/widgets/Field.h"
#include "platform/ui/widgets/Toggle.h"

using namespace platform;

COMPONENT(ClothRowPanel)

static constexpr std::string_view blank = " ";

void ClothRowPanel::Awake() {
    // Has to come before the lists are filled, because brands and colours are read from the
    // tables.
    ClothCatalogue::Load();
    for (Field* const field : GetObject().FindComponents<Field>()) {
        const std::string& column = field->GetObject().name;
        // Read a path only when the user has finished typing, because half a path leads to no file.
        const bool isPath = Lower(column).find("path") != std::string::npos;
        Listen(isPath ? field->entered : field->changed,
               [this, column](const std::string& text) { Change(column, text); });
    }
    for (Toggle* const toggle : GetObject().FindComponents<Toggle>())
        Listen(toggle->switched,
               [this, column = toggle->GetObject().name](bool on) { Change(column, on ? "1" : "0"); });
    for (DropDown* const list : GetObject().FindComponents<DropDown>()) {
        const std::string& column = list->GetObject().name;
        // The handler below keeps a reference to these options. That holds because a std::map
        // doesn't move its elements when others are added.
        const auto& options = options_[column] = ClothCatalogue::OptionsOf(column);
        ClothCatalogue::Fill(*list, options, blank);
        Listen(list->picked, [this, column, &options](int index) {
            // Entry 0 is the blank one, so index 3 means options[2].
            Change(column, index > 0 ? options[std::size_t(index - 1)].stored : column == "Brand" ? "0" : "");
        });
    }
}

void ClothRowPanel::Change(const std::string& column, std::string_view value) {
    if (current && ClothCatalogue::Change(*current, column, value)) changed.Raise(column);
}

// A value that a drop-down list doesn't offer shows as blank, and is kept until the user chooses another one.
void ClothRowPanel::Show(DAO::Cloth_item* row) {
    // Set before the widgets are filled, so a change reported from here on goes to the new row.
    current = row;
    const auto valueOf = [&](const Component& widget) {
        return row ? ClothCatalogue::ValueOf(*row, widget.GetObject().name) : std::string();
    };
    for (Field* const field : GetObject().FindComponents<Field>()) field->text = valueOf(*field);
    for (Toggle* const toggle : GetObject().FindComponents<Toggle>()) toggle->on = valueOf(*toggle) == "1";
    for (DropDown* const list : GetObject().FindComponents<DropDown>()) {
        const auto& options = options_[list->GetObject().name];
        // Compares stored values, not the shown texts. A match at place 2 chooses entry 3, because
        // of the blank.
        const auto found = std::ranges::find(options, valueOf(*list), &ClothCatalogue::Option::stored);
        list->chosen = row && found != options.end() ? int(found - options.begin()) + 1 : 0;
    }
}
