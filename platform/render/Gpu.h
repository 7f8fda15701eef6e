// Objects of OpenGL end where they were made: on the thread that draws, while its context lives.
#pragma once
#include <cstddef>

namespace platform::Gpu {

enum class Kind { Texture, Buffer, VertexArray, Framebuffer, Renderbuffer, Program };

bool IsReady();                               // there is a context to draw with
void SetReady(bool ready);                    // by Screen
void Free(Kind kind, unsigned name);          // from any thread
void FreeWaiting();                           // once a frame
void DrawInto(unsigned framebuffer);          // hands over what was drawn into the one before
void HandOver();                              // other cores may begin with what was drawn so far
void DrawQuad();                              // four corners; the shader places them by gl_VertexID
unsigned MakePicture(int width, int height);  // a texture to draw into, smooth and not repeated
// Where in the bound buffer a shader finds some of its numbers: floats, or bytes that count from 0 to 1.
void DescribeNumbers(unsigned location, int count, unsigned type, std::size_t stride, std::size_t offset);

}  // namespace platform::Gpu
