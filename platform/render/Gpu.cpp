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
// Never destroyed: what lives as long as the program still leaves its objects here.
struct Waiting {
    std::mutex lock;
    std::vector<Dead> dead;
};
Waiting& waiting = *new Waiting;
bool ready = false;
GLuint emptyArray = 0;
std::vector<GLsync> fences, oldFences;  // of this frame and the one before
}  // namespace

bool IsReady() {
    return ready;
}

void SetReady(bool nowReady) {
    ready = nowReady;
    emptyArray = 0;
    fences.clear(), oldFences.clear();
    const std::scoped_lock guard(waiting.lock);
    waiting.dead.clear();  // a context takes its objects with it
}

void Free(Kind kind, unsigned name) {
    if (!name || !ready) return;
    const std::scoped_lock guard(waiting.lock);
    waiting.dead.push_back({kind, name});
}

// A software renderer draws on all cores while the next part is prepared, but only what was handed over.
// Mesa's frees the fence behind a part as soon as it is passed, though a drawing thread may still be
// unlocking it: the game crashes. So each part has a fence of ours, which keeps Mesa's, too, until the frame
// after the next.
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
