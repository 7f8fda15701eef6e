// A finished navigation mesh: Recast makes it from triangles, Detour answers questions. It may be made on
// another thread.
#pragma once
#include <DetourNavMeshQuery.h>

#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Math.h"
#include "platform/space/NavMesh.h"

namespace platform {

struct NavShape {                               // what the mesh is made from
    static constexpr int solid = 0, floor = 1;  // and the named areas from 2 on

    std::vector<float> points;
    std::vector<int> corners;
    std::vector<std::uint8_t> areas;     // for each triangle: solid, floor or a named area
    std::vector<std::string> areaNames;  // of area 2 and on
    struct Link {
        vec3 from, to;
        bool bothWays;
    };
    std::vector<Link> links;
    float radius, height, stepHeight, slope;

    int FindArea(std::string_view name);  // adds it if it is new
    void AddTriangles(const std::vector<vec3>& points, const std::vector<int>& corners, int area);
    void AddBox(const mat4& place, vec3 halfSize, int area);
};

class NavGround {
public:
    static std::unique_ptr<NavGround> Make(const NavShape& shape);  // none if there is no floor
    ~NavGround();

    std::optional<vec3> Nearest(vec3 point, float within, std::string_view area) const;
    NavPath FindPath(vec3 from, vec3 to) const;
    dtNavMesh& GetMesh() const { return *mesh_; }
    const dtNavMeshQuery& GetQuery() const { return *query_; }

private:
    NavGround() = default;
    dtNavMesh* mesh_ = nullptr;
    dtNavMeshQuery* query_ = nullptr;
    std::vector<std::string> areaNames_;
};

}  // namespace platform
