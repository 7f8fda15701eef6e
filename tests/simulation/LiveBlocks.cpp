#include "tests/simulation/LiveBlocks.h"

#include <atomic>
#include <cstdlib>
#include <new>

static std::atomic<long> blocks = 0;

long LiveBlocks() {
    return blocks;
}

// The address sanitizer has its own operators, and finds leaks by itself.
#if !__has_feature(address_sanitizer)
void* operator new(std::size_t size) {
    void* const block = std::malloc(size);
    if (!block) throw std::bad_alloc();
    blocks.fetch_add(1, std::memory_order_relaxed);
    return block;
}

void operator delete(void* block) noexcept {
    if (block) blocks.fetch_sub(1, std::memory_order_relaxed);
    std::free(block);
}
#endif
