// How the text of an attribute in a template becomes the value of a field.
#pragma once
#include <concepts>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Enum.h"
#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "platform/core/Text.h"
#include "platform/scene/SceneObject.h"

namespace platform {

struct FieldText {
    std::string_view text;
    SceneObject& object;  // names are looked for here, then in its parents' trees

    [[noreturn]] void Refuse(std::string_view expected) const;  // "three numbers"
    SceneObject* FindObject() const;  // none for an empty text; throws if it isn't there
};

void ReadField(bool& field, const FieldText& from);  // true or false
void ReadField(int& field, const FieldText& from);
void ReadField(std::int64_t& field, const FieldText& from);
void ReadField(float& field, const FieldText& from);
void ReadField(std::string& field, const FieldText& from);
void ReadField(vec2& field, const FieldText& from);
void ReadField(vec3& field, const FieldText& from);
void ReadField(vec4& field, const FieldText& from);
void ReadField(Colour& field, const FieldText& from);

template <class E>
    requires std::is_enum_v<E>
void ReadField(E& field, const FieldText& from) {
    if (const std::optional<E> value = FromName<E>(from.text))
        field = *value;
    else
        from.Refuse(NamesOf(E()).List());
}

inline void ReadField(Ref<SceneObject>& field, const FieldText& from) {
    field = from.FindObject();
}

// A component of the named object, or of one below it.
template <std::derived_from<Component> T>
void ReadField(Ref<T>& field, const FieldText& from) {
    SceneObject* object = from.FindObject();
    field = object ? object->FindComponent<T>() : nullptr;
    if (object && !field) from.Refuse("an object with that component");
}

template <class Asset>  // a picture, a sound, a model …: its path
    requires requires(std::string_view path) { Asset::Load(path); }
void ReadField(std::shared_ptr<Asset>& field, const FieldText& from) {
    field = from.text.empty() ? nullptr : Asset::Load(from.text);
}

template <class T>  // values separated by commas
void ReadField(std::vector<T>& field, const FieldText& from) {
    field.clear();
    if (Trim(from.text).empty()) return;
    for (const std::string_view part : Split(from.text, ',')) {
        T value{};
        ReadField(value, FieldText{Trim(part), from.object});
        field.push_back(std::move(value));
    }
}

}  // namespace platform
