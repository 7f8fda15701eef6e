// Objects of OpenGL end where they were made: on the thread that draws, while its context lives.
#pragma once

namespace platform::Gpu {

enum class Kind { Texture, Buffer, VertexArray, Framebuffer, Renderbuffer, Program };

bool IsReady();                               // there is a context to draw with
void SetReady(bool ready);                    // by Screen
void Free(Kind kind, unsigned name);          // from any thread
void FreeWaiting();                           // once a frame
void DrawQuad();                              // four corners; the shader places them by gl_VertexID
unsigned MakePicture(int width, int height);  // a texture to draw into, smooth and not repeated

}  // namespace platform::Gpu
