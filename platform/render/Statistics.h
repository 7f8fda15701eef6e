// Counts what is drawn.
#pragma once

namespace platform::Statistics {

void Count(int triangles);  // one call
void Begin();
int Calls();
int Triangles();

}  // namespace platform::Statistics
