// What comes from files under assets/: models, pictures, sounds, texts, templates.
// A class of resources derives from Resource and offers T::Load(path), which asks here:
//     std::shared_ptr<Picture> Picture::Load(std::string_view path) {
//         return Resources::Get<Picture>(path, {".png", ".jpg"}, [](const Resources::File& file) { return
//         ...; },
//                                        [] { return StandIn(); });
//     }
// Each file is loaded once. A missing or broken one is logged with file and
// reason, and its visible stand-in is given instead.
#pragma once
#include <functional>
#include <initializer_list>
#include <memory>
#include <string>
#include <string_view>
#include <typeindex>
#include <vector>

namespace platform {

class Resource {
public:
    virtual ~Resource() = default;
    virtual bool IsWorthKeeping() const { return true; }  // for a while, though nobody holds it
    std::string path;                                     // as it was asked for: "house/lamp"
};

namespace Resources {

struct File {
    std::string path;  // "house/lamp.glb", for messages
    std::string_view content;
    [[noreturn]] void Refuse(std::string_view reason, int line = 0) const;
};

using Make = std::function<std::shared_ptr<Resource>(const File&)>;
using StandIn = std::function<std::shared_ptr<Resource>()>;
std::shared_ptr<Resource> GetAny(std::type_index type, std::string_view path,
                                 std::initializer_list<std::string_view> extensions, const Make& make,
                                 const StandIn& standIn);

template <class T>
std::shared_ptr<T> Get(std::string_view path, std::initializer_list<std::string_view> extensions,
                       const Make& make, const StandIn& standIn) {
    return std::static_pointer_cast<T>(GetAny(typeid(T), path, extensions, make, standIn));
}

// The whole text of a file; a missing one is logged and gives an empty text.
std::string Text(std::string_view path,
                 std::initializer_list<std::string_view> extensions = {".txt", ".tsv", ".xml", ""});
bool Exists(std::string_view path, std::initializer_list<std::string_view> extensions);

// Safe to use from several threads: scenes load on their own. What needs the graphics card is sent
// there at its first use.

// What was loaded stays until this lets go of what nobody else holds, and hasn't for some time: whoever comes
// home or opens a screen again needn't wait for it.
void DropUnused(double secondsIdle = 180);

}  // namespace Resources
}  // namespace platform
