// A field that opens a list of options. With `isMultiple` any number of them can be ticked.
//     <DropDown name="console" options="All, My consoles, Wobbo 2"/>
//     dropDown->SetOptions({{"Racing", "🏁", 3}, {"Life", "🌱"}});   dropDown->picked.Subscribe([](int
//     option) { ... });
#pragma once
#include "platform/core/Event.h"
#include "platform/ui/Control.h"
#include "platform/ui/draw/TextBlock.h"

namespace platform {

class DropDown : public Control {
public:
    DropDown();

    struct Entry {
        std::string text, icon;
        int badge = 0;
        bool isUsable = true, isTicked = false;
        friend bool operator==(const Entry&, const Entry&) = default;
    };
    Property<std::vector<std::string>> options{this};  // plain ones, as a template gives them
    void SetOptions(std::vector<Entry> entries);
    const std::vector<Entry>& GetOptions();

    Look<int> chosen{this, 0};     // -1: none
    Look<std::string> hint{this};  // shown while none is chosen
    bool isMultiple = false;
    float longest = 320;  // of the open list
    Event<int> picked;    // by the player; for a multiple one each tick

    void Open();
    void Close();
    bool IsOpen() const { return bool(list_); }
    std::string ShownText() const override;

    void Update() override;
    bool OnBack() override;
    void OnDisable() override;

protected:
    void OnClicked() override;
    vec2 MeasureContent(vec2 room) override;
    void Paint(Painter& painter, const Rect& box) override;

private:
    void Pick(int index);
    std::vector<Entry> entries_;
    std::vector<std::string> optionsSeen_;
    Ref<SceneObject> list_;
    std::vector<Subscription> clicks_;
    TextBlock block_;
};

}  // namespace platform
