/*
 * Turns attribute text into typed field values, one ReadField overload per type. The vector and
 * float overloads share Numbers, and int goes through the 64-bit reader. Text that doesn't fit
 * ends in Refuse, which throws with the text and what was expected, so the field keeps its old
 * value.
 */
#include "platform/scene/FieldText.h"

#include "platform/scene/SceneObject.h"

namespace platform {
namespace {

template <int count>
std::array<float, count> Numbers(const FieldText& from, std::string_view expected) {
    std::array<float, count> numbers;
    const std::vector<std::string_view> words = Words(from.text);
    // The count must match exactly: "1 2" is refused for a vec3 rather than filled up with zeros.
    if (words.size() != count) from.Refuse(expected);
    for (int i = 0; i < count; ++i) {
        const std::optional<double> number = ToNumber(words[i]);
        if (!number) from.Refuse(expected);
        numbers[i] = float(*number);
    }
    return numbers;
}

}  // namespace

void FieldText::Refuse(std::string_view expected) const {
    throw std::runtime_error(Join("\"", text, "\" should be ", expected));
}

SceneObject* FieldText::FindObject() const {
    if (text.empty()) return nullptr;
    // Widens the search one parent at a time, so the nearest match wins and equal names elsewhere
    // in the tree don't interfere.
    for (SceneObject* scope = &object; scope; scope = scope->GetParent()) {
        if (scope->name == text) return scope;
        if (SceneObject* found = scope->Find(text)) return found;
    }
    Refuse("the name of an object in this template");
}

void ReadField(bool& field, const FieldText& from) {
    if (from.text != "true" && from.text != "false") from.Refuse("true or false");
    field = from.text == "true";
}

void ReadField(std::int64_t& field, const FieldText& from) {
    if (const std::optional<std::int64_t> value = ToWhole(from.text))
        field = *value;
    else
        from.Refuse("a whole number");
}

void ReadField(int& field, const FieldText& from) {
    std::int64_t value = 0;
    ReadField(value, from);
    // Narrowing must give the same number back: 3000000000 becomes -1294967296 as a 32-bit int,
    // differs, and is refused.
    if (value != int(value)) from.Refuse("a smaller number");
    field = int(value);
}

void ReadField(float& field, const FieldText& from) {
    field = Numbers<1>(from, "a number")[0];
}
void ReadField(std::string& field, const FieldText& from) {
    field = from.text;
}

void ReadField(vec2& field, const FieldText& from) {
    const auto n = Numbers<2>(from, "two numbers");
    field = {n[0], n[1]};
}
void ReadField(vec3& field, const FieldText& from) {
    const auto n = Numbers<3>(from, "three numbers");
    field = {n[0], n[1], n[2]};
}
void ReadField(vec4& field, const FieldText& from) {
    const auto n = Numbers<4>(from, "four numbers");
    field = {n[0], n[1], n[2], n[3]};
}

void ReadField(Colour& field, const FieldText& from) {
    // One leading # is optional: "#14786D" leaves six digits and passes, while a short form such
    // as "#fff" leaves three and is refused.
    const std::string_view digits = from.text.starts_with('#') ? from.text.substr(1) : from.text;
    if ((digits.size() != 6 && digits.size() != 8) ||
        digits.find_first_not_of("0123456789abcdefABCDEF") != digits.npos)
        from.Refuse("a colour like 14786D or 14786D80");
    field = Colour::FromHex(digits);
}

}  // namespace platform
