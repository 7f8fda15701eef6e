// What the platform knows of a class of components: its name, its fields, which callbacks it has.
//     COMPONENT(Lamp, brightness, bulb)                  // in Lamp.cpp; the fields are public members
//     COMPONENT_FROM(DeskLamp, Lamp, clamp)              // has Lamp's fields too
#pragma once
#include <memory>
#include <string_view>
#include <typeinfo>
#include <vector>

#include "platform/scene/Component.h"
#include "platform/scene/FieldText.h"
#include "platform/scene/SceneObject.h"

namespace platform {

struct ComponentField {
    std::string_view name;
    void (*set)(Component&, const FieldText&);  // throws std::runtime_error with the reason
};

struct ComponentType {
    std::string_view name;
    std::unique_ptr<Component> (*make)() = nullptr;
    const std::type_info* classInfo = nullptr;
    std::string_view base;  // the registered class whose fields it has too
    std::vector<ComponentField> fields;

    const ComponentField* FindField(std::string_view field) const;
    bool IsA(std::string_view other) const;  // itself, or derived from it
    static const ComponentType* Find(std::string_view name);
    static std::string_view NameOf(const Component& component);  // empty if its class isn't registered
    static std::vector<const ComponentType*> All();
};

class ComponentRegistration {
public:
    explicit ComponentRegistration(ComponentType type);
};

template <class T>
std::unique_ptr<Component> MakeComponent() {
    auto made = std::make_unique<T>();
    Component::SetCallbacks<T>(*made);
    return made;
}

template <class T, auto Member>
void SetField(Component& component, const FieldText& from) {
    ReadField(static_cast<T&>(component).*Member, from);
}

}  // namespace platform

// Applies a macro to each argument.
#define PLATFORM_PARENS ()
#define PLATFORM_EXPAND(...) \
    PLATFORM_EXPAND3(PLATFORM_EXPAND3(PLATFORM_EXPAND3(PLATFORM_EXPAND3(__VA_ARGS__))))
#define PLATFORM_EXPAND3(...) \
    PLATFORM_EXPAND2(PLATFORM_EXPAND2(PLATFORM_EXPAND2(PLATFORM_EXPAND2(__VA_ARGS__))))
#define PLATFORM_EXPAND2(...) \
    PLATFORM_EXPAND1(PLATFORM_EXPAND1(PLATFORM_EXPAND1(PLATFORM_EXPAND1(__VA_ARGS__))))
#define PLATFORM_EXPAND1(...) __VA_ARGS__
#define PLATFORM_FIELDS(T, ...) __VA_OPT__(PLATFORM_EXPAND(PLATFORM_FIELDS_STEP(T, __VA_ARGS__)))
#define PLATFORM_FIELDS_STEP(T, field, ...)        \
    {#field, &::platform::SetField<T, &T::field>}, \
        __VA_OPT__(PLATFORM_FIELDS_AGAIN PLATFORM_PARENS(T, __VA_ARGS__))
#define PLATFORM_FIELDS_AGAIN() PLATFORM_FIELDS_STEP

#define PLATFORM_COMPONENT(T, baseName, ...)                          \
    static const ::platform::ComponentRegistration registrationOf##T( \
        {#T, &::platform::MakeComponent<T>, &typeid(T), baseName, {PLATFORM_FIELDS(T, __VA_ARGS__)}});
#define COMPONENT(T, ...) PLATFORM_COMPONENT(T, "", __VA_ARGS__)
#define COMPONENT_FROM(T, Base, ...) PLATFORM_COMPONENT(T, #Base, __VA_ARGS__)
