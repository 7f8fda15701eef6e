/*
 * Keeps one table of component classes by name, filled as static registration objects are
 * constructed, then searched by name, by an object's dynamic type, or up the chain of base names.
 */
#include "platform/scene/ComponentType.h"

#include "platform/core/Log.h"

namespace platform {
namespace {

// Built on first use, because registrations in other .cpp files run during static initialisation,
// whose order between files isn't fixed.
std::map<std::string_view, ComponentType>& Types() {
    static std::map<std::string_view, ComponentType> types;
    return types;
}

}  // namespace

ComponentRegistration::ComponentRegistration(ComponentType type) {
    const std::string_view name = type.name;
    // The first registration of a name stays; emplace leaves a second one out.
    if (!Types().emplace(name, std::move(type)).second)
        LogError("two component classes are called ", name, "; templates would find only one");
}

const ComponentType* ComponentType::Find(std::string_view name) {
    const auto found = Types().find(name);
    return found == Types().end() ? nullptr : &found->second;
}

std::string_view ComponentType::NameOf(const Component& component) {
    for (const auto& [name, type] : Types())
        if (*type.classInfo == typeid(component)) return name;
    return {};
}

std::vector<const ComponentType*> ComponentType::All() {
    std::vector<const ComponentType*> all;
    for (const auto& [name, type] : Types()) all.push_back(&type);
    return all;
}

const ComponentField* ComponentType::FindField(std::string_view field) const {
    // Own fields come first, so one declared here hides a field of the same name in a base.
    for (const ComponentField& one : fields)
        if (one.name == field) return &one;
    const ComponentType* parent = Find(base);
    return parent ? parent->FindField(field) : nullptr;
}

bool ComponentType::IsA(std::string_view other) const {
    if (name == other || base == other) return true;
    const ComponentType* parent = Find(base);
    return parent && parent->IsA(other);
}

}  // namespace platform
