// How many blocks of memory the program holds. A cache holds few large ones; what leaks, many.
#pragma once

long LiveBlocks();
