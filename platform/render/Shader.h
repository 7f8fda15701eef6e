// A pair of shaders from assets/shaders/, with its settings by name.
//     static Shader shader("sprite.vert", "sprite.frag");
//     shader.Use();  shader.Set("colour", vec4(1));  shader.Set("picture", texture, 0);
// #include "file" works inside them; `defines` is put on top: "TAPS 6\nSHADOWS\n".
// A broken one is logged with its file and line, and draws nothing.
#pragma once
#include <span>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Math.h"

namespace platform {

class Texture;

class Shader {
public:
    Shader(std::string_view vertex, std::string_view fragment, std::string_view defines = {});
    ~Shader();
    Shader(const Shader&) = delete;
    Shader& operator=(const Shader&) = delete;

    bool Use() const;  // false if it is broken
    void Set(const char* name, float value) const;
    void Set(const char* name, int value) const;
    void Set(const char* name, vec2 value) const;
    void Set(const char* name, vec3 value) const;
    void Set(const char* name, vec4 value) const;
    void Set(const char* name, const mat4& value) const;
    void Set(const char* name, std::span<const vec4> values) const;
    void Set(const char* name, const Texture& texture, int unit) const;
    void SetTexture(const char* name, unsigned kind, unsigned handle, int unit) const;  // for OpenGL
    unsigned GetHandle() const { return program_; }

private:
    int Place(const char* name) const;
    struct Known {
        std::string name;
        int place;
    };
    unsigned program_ = 0;
    mutable std::vector<Known> places_;
};

}  // namespace platform
