#include "platform/render/Gpu.h"

#include <epoxy/gl.h>

#include <mutex>
#include <vector>

namespace platform::Gpu {

namespace {
struct Dead {
    Kind kind;
    GLuint name;
};
// This is never destroyed, because static objects may free GPU objects while the program ends.
struct Waiting {
    std::mutex lock;
    std::vector<Dead> dead;
};
Waiting& waiting = *new Waiting;
bool ready = false;
GLuint emptyArray = 0;
std::vector<GLsync> fences, oldFences;  // fences of this frame, and of the one before
}  // namespace

bool IsReady() {
    return ready;
}

void SetReady(bool nowReady) {
    ready = nowReady;
    emptyArray = 0;
    fences.clear(), oldFences.clear();
    const std::scoped_lock guard(waiting.lock);
    waiting.dead.clear();  // they are freed together with their context
}

void Free(Kind kind, unsigned name) {
    if (!name || !ready) return;
    const std::scoped_lock guard(waiting.lock);
    waiting.dead.push_back({kind, name});
}

// Passes on the commands so far, so that a software renderer can begin to draw them on other cores. The fence
// is kept until the frame after the next, because otherwise Mesa may free something that a drawing thread
// still uses, and crash.
void HandOver() {
    if (const GLsync fence = glFenceSync(GL_SYNC_GPU_COMMANDS_COMPLETE, 0)) fences.push_back(fence);
}

void DrawInto(unsigned framebuffer) {
    HandOver();
    glBindFramebuffer(GL_FRAMEBUFFER, framebuffer);
}

void FreeWaiting() {
    for (const GLsync fence : oldFences) glDeleteSync(fence);
    oldFences = std::exchange(fences, {});
    std::vector<Dead> dead;
    {
        const std::scoped_lock guard(waiting.lock);
        dead.swap(waiting.dead);
    }
    for (const Dead& one : dead) switch (one.kind) {
            case Kind::Texture:
                glDeleteTextures(1, &one.name);
                break;
            case Kind::Buffer:
                glDeleteBuffers(1, &one.name);
                break;
            case Kind::VertexArray:
                glDeleteVertexArrays(1, &one.name);
                break;
            case Kind::Framebuffer:
                glDeleteFramebuffers(1, &one.name);
                break;
            case Kind::Renderbuffer:
                glDeleteRenderbuffers(1, &one.name);
                break;
            case Kind::Program:
                glDeleteProgram(one.name);
                break;
        }
}

void DrawQuad() {
    if (!emptyArray) glGenVertexArrays(1, &emptyArray);
    glBindVertexArray(emptyArray);
    glDrawArrays(GL_TRIANGLE_STRIP, 0, 4);
}

unsigned MakePicture(int width, int height) {
    GLuint texture;
    glGenTextures(1, &texture);
    glBindTexture(GL_TEXTURE_2D, texture);
    glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA8, width, height, 0, GL_RGBA, GL_UNSIGNED_BYTE, nullptr);
    for (const GLenum name : {GL_TEXTURE_MIN_FILTER, GL_TEXTURE_MAG_FILTER})
        glTexParameteri(GL_TEXTURE_2D, name, GL_LINEAR);
    for (const GLenum name : {GL_TEXTURE_WRAP_S, GL_TEXTURE_WRAP_T})
        glTexParameteri(GL_TEXTURE_2D, name, GL_CLAMP_TO_EDGE);
    return texture;
}

void DescribeNumbers(unsigned location, int count, unsigned type, std::size_t stride, std::size_t offset) {
    glEnableVertexAttribArray(location);
    glVertexAttribPointer(location, count, type, type != GL_FLOAT, GLsizei(stride),
                          reinterpret_cast<const void*>(offset));
}

}  // namespace platform::Gpu
