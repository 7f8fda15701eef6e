#include "services/saving/SaveMetadata.h"

#include "platform/core/Unbuilt.h"

SaveMetadata SaveMetadata::parse(std::string_view filename) {
    return UNBUILT;
}
std::string SaveMetadata::ToString() const {
    return UNBUILT;
}
void SaveMetadata::saveData(std::string_view filename) const {
    UNBUILT;
}
