#include <cstdio>

int main() { std::puts("Home On Air"); }
