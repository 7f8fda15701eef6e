// How the automatic player uses the game: only with pointer and keys, and only what can be clicked.
#pragma once
#include <algorithm>
#include <functional>
#include <initializer_list>
#include <string>
#include <string_view>

#include "platform/core/Routine.h"
#include "platform/scene/Component.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/Interface.h"

namespace Touch {

bool CanClick(std::string_view name);  // a widget or a thing of the scene, as scripts name them
// The first of them that can be clicked; empty if none can.
std::string_view FirstOf(std::initializer_list<std::string_view> names);

platform::Routine Click(std::string name);  // nothing happens if it can't be clicked

bool CanClick(const platform::SceneObject& thing);
platform::Routine Click(platform::Ref<const platform::SceneObject> thing);
// Parts of the interface, by their class.
template <class T>
std::vector<T*> Shown() {
    std::vector<T*> all;
    for (const platform::Canvas* canvas : platform::Interface::Canvases())
        if (canvas->GetObject().IsActive())
            for (T* one : canvas->GetObject().template FindComponents<T>(false))
                if (!std::ranges::count(all, one)) all.push_back(one);  // one canvas may lie in another
    return all;
}
template <class T>
std::vector<T*> Usable() {
    std::vector<T*> all = Shown<T>();
    std::erase_if(all, [](const T* one) { return !CanClick(one->GetObject()); });
    return all;
}

// Turns the mouse wheel over the middle of the page until `isSeen` is true, but only so often.
platform::Routine ScrollUntil(std::function<bool()> isSeen);

platform::Routine GoToFloorOf(platform::Ref<const platform::SceneObject> thing);
platform::Routine BringIntoView(std::string thing);  // moves and turns the camera
// Clicks the thing, and then the first of these options that its round menu offers; "Talk *" is any talk.
platform::Routine Choose(std::string thing, std::vector<std::string> options);
std::string Computer();  // the name of a free computer, if there is any
bool HasChosen();        // the last Choose found one of its options

// Clicks one after the other, each as soon as it appears. Leaves out those that don't appear within seconds.
platform::Routine ClickInTurn(std::vector<std::string> names);

}  // namespace Touch
