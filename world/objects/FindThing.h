// Things of the open scene, by their class.
//     TBed* bed = FindThing<TBed>();
//     TBed* free = FindThing<TBed>([](TBed& bed) { return !bed.isBeingUsed; });
#pragma once
#include <vector>

#include "simulation/scene/Game.h"
#include "world/objects/TObject.h"

template <class T, class Test>
T* FindThing(Test&& suits) {  // the first; none if there is none
    if (Game::instance)
        for (const platform::Ref<TObject>& object : Game::instance->tObjects)
            if (T* found = dynamic_cast<T*>(object.Get()); found && suits(*found)) return found;
    return nullptr;
}
template <class T>
T* FindThing() {
    return FindThing<T>([](T&) { return true; });
}

template <class T, class Test>
std::vector<T*> FindThings(Test&& suits) {
    std::vector<T*> all;
    FindThing<T>([&](T& one) {
        if (suits(one)) all.push_back(&one);
        return false;
    });
    return all;
}
template <class T>
std::vector<T*> FindThings() {
    return FindThings<T>([](T&) { return true; });
}
