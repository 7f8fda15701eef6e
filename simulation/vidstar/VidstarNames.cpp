// Draws first names for new people from the files in assets/names/, which hold a name in each line.
#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "simulation/vidstar/VidstarController.h"

static std::vector<std::string> ReadNames(std::string_view file) {
    const platform::Path path = platform::Files::Assets() / "names" / file;
    const std::string text = platform::Files::Read(path).value_or("");
    std::vector<std::string> names;
    for (const std::string_view line : platform::Split(text, '\n'))
        if (!platform::Trim(line).empty()) names.emplace_back(platform::Trim(line));
    if (names.empty()) {
        platform::LogError(path.string(), " holds no names");
        names.emplace_back("Sam");
    }
    return names;
}

std::string VidstarController::GetRandomName(int sex) {
    static const std::vector<std::string> maleNames = ReadNames("male.txt"),
                                          femaleNames = ReadNames("female.txt");
    const std::vector<std::string>& names = sex == 0 ? maleNames : femaleNames;
    return names[platform::Random::Shared().Index(names.size())];
}
