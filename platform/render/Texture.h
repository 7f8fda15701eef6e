// A picture for the graphics card. It may be made on any thread: it goes there at its first use.
//     std::shared_ptr<Texture> cover = Texture::Load("covers/waffles");
//     auto photo = std::make_shared<Texture>(picture);
#pragma once
#include <memory>
#include <string_view>

#include "platform/core/Math.h"
#include "platform/resources/Resources.h"

namespace platform {

class Picture;

class Texture : public Resource {
public:
    explicit Texture(const Picture& picture, bool smooth = true);
    ~Texture() override;
    Texture(const Texture&) = delete;
    Texture& operator=(const Texture&) = delete;

    static std::shared_ptr<Texture> Load(std::string_view path);  // a magenta check if it can't

    ivec2 GetSize() const { return size_; }
    virtual Picture Read() const;  // slow: it may have to come back from the graphics card
    unsigned GetHandle() const;    // for OpenGL
    void Bind(int unit) const;
    virtual bool IsUpsideDown() const { return false; }  // its first row is the lowest one
    // Grows with every change of what it shows: whoever has drawn it compares.
    std::uint32_t GetChanges() const { return changes_; }

protected:
    explicit Texture(ivec2 size);  // without a picture yet
    ivec2 size_{0};
    mutable unsigned handle_ = 0;
    std::uint32_t changes_ = 1;

private:
    mutable std::unique_ptr<Picture> waiting_;  // until its first use
    bool smooth_ = true;
};

}  // namespace platform
