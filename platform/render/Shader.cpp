#include "platform/render/Shader.h"

#include <epoxy/gl.h>

#include <glm/gtc/type_ptr.hpp>

#include "platform/core/Log.h"
#include "platform/render/Gpu.h"
#include "platform/render/Texture.h"
#include "platform/resources/Resources.h"

namespace platform {

namespace {

// Gives the text of a shader with everything that it includes. Compilers report a file by its number, which
// is its place in `files`.
std::string Read(std::string_view name, std::vector<std::string>& files) {
    const std::string path = Join("shaders/", name);
    const std::size_t number = files.size();
    files.push_back(path);
    const std::string all = Resources::Text(path, {""});
    std::string text = Join("#line 1 ", std::int64_t(number), "\n");
    int line = 0;
    for (const std::string_view part : Split(all, '\n')) {
        ++line;
        if (!part.starts_with("#include")) {
            text += part;
            text += '\n';
            continue;
        }
        const std::size_t from = part.find('"') + 1;
        text += Read(part.substr(from, part.rfind('"') - from), files);
        text += Join("#line ", line + 1, " ", std::int64_t(number), "\n");
    }
    return text;
}

// Changes "0:12(5): error: ..." into "shaders/room.frag:12(5): error: ..."
std::string WithFileNames(std::string_view report, const std::vector<std::string>& files) {
    std::string text;
    for (const std::string_view line : Split(report, '\n')) {
        const std::size_t colon = line.find(':');
        const auto number = ToWhole(line.substr(0, colon));
        if (!text.empty()) text += '\n';
        if (number && *number >= 0 && std::size_t(*number) < files.size())
            text += Join(files[std::size_t(*number)], line.substr(colon));
        else
            text += line;
    }
    return text;
}

GLuint Compile(GLenum kind, std::string_view name, std::string_view defines) {
    std::vector<std::string> files;
    std::string text = "#version 330 core\n";
    for (const std::string_view line : Split(defines, '\n'))
        if (!line.empty()) text += Join("#define ", line, "\n");
    text += Read(name, files);
    const GLuint shader = glCreateShader(kind);
    const char* source = text.c_str();
    glShaderSource(shader, 1, &source, nullptr);
    glCompileShader(shader);
    GLint good = 0;
    glGetShaderiv(shader, GL_COMPILE_STATUS, &good);
    if (good) return shader;
    std::string report(4000, '\0');
    GLsizei length = 0;
    glGetShaderInfoLog(shader, GLsizei(report.size()), &length, report.data());
    report.resize(std::size_t(length));
    LogError(WithFileNames(Trim(report), files));
    glDeleteShader(shader);
    return 0;
}

}  // namespace

Shader::Shader(std::string_view vertex, std::string_view fragment, std::string_view defines) {
    if (!Gpu::IsReady()) return;
    const GLuint parts[] = {Compile(GL_VERTEX_SHADER, vertex, defines),
                            Compile(GL_FRAGMENT_SHADER, fragment, defines)};
    if (parts[0] && parts[1]) {
        program_ = glCreateProgram();
        for (const GLuint part : parts) glAttachShader(program_, part);
        glLinkProgram(program_);
        GLint good = 0;
        glGetProgramiv(program_, GL_LINK_STATUS, &good);
        if (!good) {
            char report[2000] = "";
            glGetProgramInfoLog(program_, sizeof report, nullptr, report);
            LogError("shaders/", vertex, " and ", fragment, " don't fit together: ", report);
            glDeleteProgram(program_);
            program_ = 0;
        }
    }
    for (const GLuint part : parts) glDeleteShader(part);
}

Shader::~Shader() {
    Gpu::Free(Gpu::Kind::Program, program_);
}

bool Shader::Use() const {
    if (program_) glUseProgram(program_);
    return program_ != 0;
}

int Shader::Place(const char* name) const {
    for (const Known& known : places_)
        if (known.name == name) return known.place;
    places_.push_back({name, program_ ? glGetUniformLocation(program_, name) : -1});
    return places_.back().place;
}

void Shader::Set(const char* name, float value) const {
    glUniform1f(Place(name), value);
}
void Shader::Set(const char* name, int value) const {
    glUniform1i(Place(name), value);
}
void Shader::Set(const char* name, vec2 value) const {
    glUniform2f(Place(name), value.x, value.y);
}
void Shader::Set(const char* name, vec3 value) const {
    glUniform3f(Place(name), value.x, value.y, value.z);
}
void Shader::Set(const char* name, vec4 value) const {
    glUniform4f(Place(name), value.x, value.y, value.z, value.w);
}
void Shader::Set(const char* name, const mat4& value) const {
    glUniformMatrix4fv(Place(name), 1, GL_FALSE, glm::value_ptr(value));
}
void Shader::Set(const char* name, std::span<const vec4> values) const {
    if (!values.empty()) glUniform4fv(Place(name), GLsizei(values.size()), &values[0].x);
}
void Shader::Set(const char* name, const Texture& texture, int unit) const {
    texture.Bind(unit);
    glUniform1i(Place(name), unit);
}
void Shader::SetTexture(const char* name, unsigned kind, unsigned handle, int unit) const {
    glActiveTexture(GLenum(GL_TEXTURE0 + unit));
    glBindTexture(kind, handle);
    glUniform1i(Place(name), unit);
}

}  // namespace platform
