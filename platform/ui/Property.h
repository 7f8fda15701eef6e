// A field of a widget that one simply sets, and the screen follows:
//     title->text = "New talent point";
//     bar->value = .6f;
#pragma once
#include <utility>

#include "platform/scene/FieldText.h"

namespace platform {

// Wraps a value of a widget so that assigning a different one stores it and then tells the owner,
// including whether the layout is affected. Reading gives constant access only, so changes have to
// pass through the assignment.
class Widget;
void TellChanged(Widget& widget, bool layoutToo);

enum class Affects { Layout, Look };

template <class T, Affects affects = Affects::Layout>
class Property {
public:
    Property(Widget* owner, T value = T()) : owner_(owner), value_(std::move(value)) {}
    Property(const Property&) = delete;
    // Takes over the value alone; each property keeps its own owner.
    Property& operator=(const Property& other) { return *this = other.value_; }
    Property& operator=(T value) {
        // Setting the same value in every frame therefore tells the widget nothing.
        if (value == value_) return *this;
        value_ = std::move(value);
        TellChanged(*owner_, affects == Affects::Layout);
        return *this;
    }
    const T& Get() const { return value_; }
    operator const T&() const { return value_; }
    operator std::string_view() const
        requires std::is_same_v<T, std::string>
    {
        return value_;
    }
    const T* operator->() const { return &value_; }

private:
    Widget* owner_;
    T value_;
};

template <class T>
using Look = Property<T, Affects::Look>;  // changes no sizes

template <class T, Affects affects>
void ReadField(Property<T, affects>& field, const FieldText& from) {
    // Reads into a copy, so that the change goes through the assignment and is told once.
    T value = field;
    ReadField(value, from);
    field = std::move(value);
}

}  // namespace platform
