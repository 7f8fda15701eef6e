#include "world/places/AmbientCinema.h"

#include "platform/scene/FieldText.h"

using namespace platform;

void ReadField(AmbientCinema& field, const FieldText& from) {
    const std::vector<std::string_view> words = Words(from.text);
    if (words.size() < 2) from.Refuse("a colour, a number, and perhaps names of objects");
    ReadField(field.colorAmbient, FieldText{words[0], from.object});
    ReadField(field.ambientIntensity, FieldText{words[1], from.object});
    const auto read = std::size_t(words[1].data() + words[1].size() - from.text.data());
    ReadField(field.objectsList, FieldText{from.text.substr(read), from.object});
}
