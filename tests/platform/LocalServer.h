// A small web server for tests, on this machine only.
//     LocalServer server([](const std::string& request) { return Page("200 OK", "hello"); });
#pragma once
#include <arpa/inet.h>
#include <netinet/in.h>
#include <sys/socket.h>
#include <unistd.h>

#include <functional>
#include <string>
#include <string_view>
#include <thread>

#include "platform/core/Text.h"

// Answers each request on 127.0.0.1 with what `reply` makes of it.
class LocalServer {
public:
    explicit LocalServer(std::function<std::string(const std::string&)> reply) : reply_(std::move(reply)) {
        sockaddr_in address{};
        address.sin_family = AF_INET;
        address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
        socklen_t size = sizeof address;
        bind(socket_, reinterpret_cast<sockaddr*>(&address), size);
        listen(socket_, 8);
        getsockname(socket_, reinterpret_cast<sockaddr*>(&address), &size);
        url = platform::Join("http://127.0.0.1:", int(ntohs(address.sin_port)));
        thread_ = std::thread([this] { Serve(); });
    }
    ~LocalServer() {
        shutdown(socket_, SHUT_RDWR);
        thread_.join();
        close(socket_);
    }
    std::string url;

private:
    void Serve() {
        for (int client; (client = accept(socket_, nullptr, nullptr)) >= 0; close(client)) {
            std::string request;
            char part[4096];
            while (!IsWhole(request)) {
                const ssize_t size = recv(client, part, sizeof part, 0);
                if (size <= 0) break;
                request.append(part, std::size_t(size));
            }
            const std::string answer = reply_(request);
            send(client, answer.data(), answer.size(), MSG_NOSIGNAL);
        }
    }
    static bool IsWhole(const std::string& request) {
        const std::size_t head = request.find("\r\n\r\n"),
                          length = platform::Lower(request).find("content-length: ");
        if (head == std::string::npos) return false;
        return length == std::string::npos ||
               request.size() >= head + 4 + std::size_t(std::atoi(request.c_str() + length + 16));
    }
    std::function<std::string(const std::string&)> reply_;
    int socket_ = socket(AF_INET, SOCK_STREAM, 0);
    std::thread thread_;
};

inline std::string Page(std::string_view status, std::string_view body) {
    return platform::Join("HTTP/1.1 ", status,
                          "\r\nContent-Type: text/plain\r\nConnection: close\r\nContent-Length: ",
                          body.size(), "\r\n\r\n", body);
}
