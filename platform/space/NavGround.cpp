/*
 * Turns loose triangles into a navigation mesh and answers questions about it. NavShape gathers
 * triangles, area numbers and links in metres; Make sends them through ConfigFor, FillColumns and
 * Floor::Outline, where Recast works mostly in whole cells, and then packs polygons and links into
 * one Detour tile. Nearest and FindPath search that tile and tell areas apart by the flag bits
 * that FlagsOf gave the polygons.
 */
#include "platform/space/NavGround.h"

#include <DetourCommon.h>
#include <DetourNavMesh.h>
#include <DetourNavMeshBuilder.h>
#include <Recast.h>

#include <glm/geometric.hpp>

#include "platform/core/Log.h"

namespace platform {
namespace {

constexpr int mostPolygons = 256;  // polygons of one path
constexpr std::uint16_t walkable = 1;

template <class T, void (*free)(T*)>
struct Freer {
    void operator()(T* one) const { free(one); }
};
template <class T, void (*free)(T*)>
using Owned = std::unique_ptr<T, Freer<T, free>>;

std::uint16_t FlagsOf(int area) {  // each named area has a bit, so that a search can be limited to it
    // Area 2 gets 1 | 1 << 1 = 3, and area 16 gets the last of the 16 bits. The walkable bit is in
    // each result, so a search without an area finds named floors too.
    return area < 2 ? walkable : std::uint16_t(walkable | (area < 17 ? 1u << (area - 1) : 0));
}

}  // namespace

// ---------------------------------------------------------------- The floors and obstacles

int NavShape::FindArea(std::string_view name) {
    if (name.empty()) return floor;
    for (std::size_t i = 0; i < areaNames.size(); ++i)
        if (areaNames[i] == name) return int(i) + 2;
    // Area 16 takes the last flag bit, so a sixteenth name falls back to plain floor: people can
    // walk there, but a search can't be limited to it.
    if (areaNames.size() == 15) {
        LogError("there can't be more than 15 named areas to walk on; \"", name, "\" is one too many");
        return floor;
    }
    areaNames.emplace_back(name);
    return int(areaNames.size()) + 1;
}

void NavShape::AddTriangles(const std::vector<vec3>& newPoints, const std::vector<int>& newCorners,
                            int area) {
    // New corners count from 0 within newPoints and have to move behind the points already here:
    // with 8 present, corner 2 becomes 10. So this is read before the points are added.
    const int first = int(points.size() / 3);
    for (const vec3& point : newPoints) points.insert(points.end(), {point.x, point.y, point.z});
    for (const int corner : newCorners) corners.push_back(first + corner);
    areas.insert(areas.end(), newCorners.size() / 3, std::uint8_t(area));
}

void NavShape::AddBox(const mat4& place, vec3 half, int area) {
    std::vector<vec3> eight;
    // Bits 0, 1 and 2 of i choose the signs of x, y and z: corner 6 is (-x, +y, +z).
    for (int i = 0; i < 8; ++i)
        eight.push_back(vec3(
            place * vec4(i & 1 ? half.x : -half.x, i & 2 ? half.y : -half.y, i & 4 ? half.z : -half.z, 1)));
    // The order of corners makes the top face point up. Recast takes the slope from the normal, so
    // a top wound the other way would not count as floor.
    static const std::vector<int> sides = {2, 6, 7, 2, 7, 3, 0, 1, 5, 0, 5, 4, 0, 2, 3, 0, 3, 1,
                                           4, 5, 7, 4, 7, 6, 0, 4, 6, 0, 6, 2, 1, 3, 7, 1, 7, 5};
    AddTriangles(eight, sides, area);
}

// ---------------------------------------------------------------- Making it

namespace {

// With the default radius of .2 a cell is .067 wide. A height of 1.5 makes 75 cells, rounded up so
// that nobody fits where it is too low; a step of .25 makes 12.5, rounded down to 12 so that
// nobody climbs more than allowed.
rcConfig ConfigFor(const NavShape& shape) {
    rcConfig config{};
    config.cs = shape.radius / 3;
    config.ch = .02f;
    config.walkableSlopeAngle = shape.slope;
    config.walkableHeight = int(std::ceil(shape.height / config.ch));
    config.walkableClimb = int(std::floor(shape.stepHeight / config.ch));
    // The choice of cs makes this 3 cells; taking off .01 keeps a tiny rounding error from making
    // it 4.
    config.walkableRadius = int(std::ceil(shape.radius / config.cs - .01f));
    config.maxEdgeLen = int(6 / config.cs);
    config.maxSimplificationError = 1.1f;
    config.minRegionArea = int(std::pow(.3f / config.cs, 2));
    config.mergeRegionArea = int(std::pow(1.5f / config.cs, 2));
    config.maxVertsPerPoly = DT_VERTS_PER_POLYGON;
    config.detailSampleDist = 4 * config.cs;
    config.detailSampleMaxError = config.ch;
    rcCalcBounds(shape.points.data(), int(shape.points.size() / 3), config.bmin, config.bmax);
    // Place the grid so that a floor at height 0 is found at height 0.
    config.bmin[1] = (std::floor(config.bmin[1] / config.ch - 1) + .01f) * config.ch;
    config.bmax[1] += shape.height;
    rcCalcGridSize(config.bmin, config.bmax, config.cs, &config.width, &config.height);
    return config;
}

// Turns the triangles into a grid of solid columns, and marks those on which people can stand.
bool FillColumns(rcContext& context, const rcConfig& config, const NavShape& shape, rcHeightfield& solid) {
    if (!rcCreateHeightfield(&context, solid, config.width, config.height, config.bmin, config.bmax,
                             config.cs, config.ch))
        return false;
    const int points = int(shape.points.size() / 3), triangles = int(shape.areas.size());
    // Recast sets the entries of steep triangles to 0, and the loop below gives the others their
    // real areas. Solid triangles have area 0 as well but are still drawn into the grid, so they
    // block the way without being a floor.
    std::vector<std::uint8_t> areas(shape.areas.size(), 1);
    rcClearUnwalkableTriangles(&context, config.walkableSlopeAngle, shape.points.data(), points,
                               shape.corners.data(), triangles, areas.data());
    for (std::size_t i = 0; i < areas.size(); ++i)
        areas[i] = areas[i] ? shape.areas[i] : std::uint8_t(RC_NULL_AREA);
    rcRasterizeTriangles(&context, shape.points.data(), points, shape.corners.data(), areas.data(), triangles,
                         solid, 1);
    // Let people step onto low obstacles.
    rcFilterLowHangingWalkableObstacles(&context, config.walkableClimb, solid);
    // This filter and the next take away standing places: beside a drop deeper than a step, and
    // under too low a ceiling. They run after the one above, which adds places, so that those are
    // checked too.
    rcFilterLedgeSpans(&context, config.walkableHeight, config.walkableClimb, solid);
    rcFilterWalkableLowHeightSpans(&context, config.walkableHeight, solid);
    return true;
}

struct Floor {  // the floor as polygons, with the heights inside them
    Owned<rcPolyMesh, rcFreePolyMesh> polygons{rcAllocPolyMesh()};
    Owned<rcPolyMeshDetail, rcFreePolyMeshDetail> heights{rcAllocPolyMeshDetail()};

    bool Outline(rcContext& context, const rcConfig& config, rcHeightfield& solid) {
        const Owned<rcCompactHeightfield, rcFreeCompactHeightfield> open(rcAllocCompactHeightfield());
        const Owned<rcContourSet, rcFreeContourSet> contours(rcAllocContourSet());
        // Each stage reads what earlier ones left, and || stops at the first failure. Eroding by
        // the radius before the regions are made lets a path treat a person as a point and still
        // keep clear of walls.
        if (!rcBuildCompactHeightfield(&context, config.walkableHeight, config.walkableClimb, solid, *open) ||
            !rcErodeWalkableArea(&context, config.walkableRadius, *open) ||
            !rcBuildDistanceField(&context, *open) ||
            !rcBuildRegions(&context, *open, 0, config.minRegionArea, config.mergeRegionArea) ||
            !rcBuildContours(&context, *open, config.maxSimplificationError, config.maxEdgeLen, *contours) ||
            !rcBuildPolyMesh(&context, *contours, config.maxVertsPerPoly, *polygons) ||
            !rcBuildPolyMeshDetail(&context, *polygons, *open, config.detailSampleDist,
                                   config.detailSampleMaxError, *heights))
            return false;
        // Recast leaves these flags at 0, and Detour's filter passes no polygon without a flag, so
        // no search would find anything without this.
        for (int i = 0; i < polygons->npolys; ++i) polygons->flags[i] = FlagsOf(polygons->areas[i]);
        return polygons->npolys > 0;
    }
};

struct Links {  // ways without a floor, such as jumps
    explicit Links(const NavShape& shape) {
        for (const NavShape::Link& link : shape.links) {
            points.insert(points.end(),
                          {link.from.x, link.from.y, link.from.z, link.to.x, link.to.y, link.to.z});
            radii.push_back(shape.radius * 2);
            areas.push_back(NavShape::floor);
            flags.push_back(walkable);
            ways.push_back(link.bothWays ? DT_OFFMESH_CON_BIDIR : 0);
        }
    }
    // Hands over pointers into the vectors, not copies, so this object must live until
    // dtCreateNavMeshData has run.
    void EnterInto(dtNavMeshCreateParams& params) const {
        params.offMeshConVerts = points.data();
        params.offMeshConRad = radii.data();
        params.offMeshConAreas = areas.data();
        params.offMeshConFlags = flags.data();
        params.offMeshConDir = ways.data();
        params.offMeshConCount = int(radii.size());
    }

    std::vector<float> points, radii;
    std::vector<std::uint8_t> areas, ways;
    std::vector<std::uint16_t> flags;
};

dtNavMeshCreateParams ParamsFor(const NavShape& shape, const rcConfig& config, const Floor& floor) {
    dtNavMeshCreateParams params{};
    params.verts = floor.polygons->verts;
    params.vertCount = floor.polygons->nverts;
    params.polys = floor.polygons->polys;
    params.polyAreas = floor.polygons->areas;
    params.polyFlags = floor.polygons->flags;
    params.polyCount = floor.polygons->npolys;
    params.nvp = floor.polygons->nvp;
    params.detailMeshes = floor.heights->meshes;
    params.detailVerts = floor.heights->verts;
    params.detailVertsCount = floor.heights->nverts;
    params.detailTris = floor.heights->tris;
    params.detailTriCount = floor.heights->ntris;
    params.walkableHeight = shape.height;
    params.walkableRadius = shape.radius;
    params.walkableClimb = shape.stepHeight;
    rcVcopy(params.bmin, floor.polygons->bmin);
    rcVcopy(params.bmax, floor.polygons->bmax);
    params.cs = config.cs;
    params.ch = config.ch;
    params.buildBvTree = true;
    return params;
}

}  // namespace

std::unique_ptr<NavGround> NavGround::Make(const NavShape& shape) {
    // Also true for a shape without triangles, so ConfigFor never has to find the bounds of no
    // points.
    if (std::all_of(shape.areas.begin(), shape.areas.end(), [](int area) { return area == NavShape::solid; }))
        return nullptr;
    rcContext context(false);
    const rcConfig config = ConfigFor(shape);
    const Owned<rcHeightfield, rcFreeHeightField> solid(rcAllocHeightfield());
    Floor floor;
    if (!FillColumns(context, config, shape, *solid) || !floor.Outline(context, config, *solid))
        return nullptr;

    dtNavMeshCreateParams params = ParamsFor(shape, config, floor);
    const Links links(shape);
    links.EnterInto(params);
    unsigned char* data = nullptr;
    int size = 0;
    if (!dtCreateNavMeshData(&params, &data, &size)) return nullptr;

    std::unique_ptr<NavGround> ground(new NavGround);
    ground->areaNames_ = shape.areaNames;
    ground->mesh_ = dtAllocNavMesh();
    ground->query_ = dtAllocNavMeshQuery();
    // The mesh owns data and frees it with itself only once init has succeeded; after a failure it
    // has to be freed here.
    if (dtStatusFailed(ground->mesh_->init(data, size, DT_TILE_FREE_DATA))) {
        dtFree(data);
        return nullptr;
    }
    // A search may use 2048 nodes; one that runs out gives the best path it has, which FindPath
    // reports as Partial.
    if (dtStatusFailed(ground->query_->init(ground->mesh_, 2048))) return nullptr;
    return ground;
}

NavGround::~NavGround() {
    dtFreeNavMeshQuery(query_);
    dtFreeNavMesh(mesh_);
}

// ---------------------------------------------------------------- Finding places and paths

std::optional<vec3> NavGround::Nearest(vec3 point, float within, std::string_view area) const {
    dtQueryFilter filter;
    if (!area.empty()) {
        const auto named = std::find(areaNames_.begin(), areaNames_.end(), area);
        if (named == areaNames_.end()) return {};
        // Named and plain floors share the walkable bit, so it is taken out: area 3 has flags 5,
        // and the 4 that is left belongs to that area alone.
        filter.setIncludeFlags(std::uint16_t(FlagsOf(int(named - areaNames_.begin()) + 2) & ~walkable));
    }
    const vec3 reach(within + .01f);
    dtPolyRef polygon = 0;
    vec3 found;
    // This looks in a box, whose corners lie farther away than the distance asked for, hence the
    // check below. Without a hit, found stays unset and mustn't be read.
    query_->findNearestPoly(&point.x, &reach.x, &filter, &polygon, &found.x);
    // Allow 3 cm more, because the heights of the floor aren't exact.
    if (!polygon || glm::distance(found, point) > within + .03f) return {};
    return found;
}

// Searches for a chain of polygons first, then pulls a line tight through them to get the corners.
// The status stays Invalid if either end has no floor near it. The search nodes live in query_, so
// two threads mustn't ask at once, although this is const.
NavPath NavGround::FindPath(vec3 from, vec3 to) const {
    const dtQueryFilter filter;
    const vec3 reach(.5f, 1, .5f);
    dtPolyRef first = 0, last = 0;
    vec3 start, end;
    query_->findNearestPoly(&from.x, &reach.x, &filter, &first, &start.x);
    query_->findNearestPoly(&to.x, &reach.x, &filter, &last, &end.x);
    NavPath path;
    if (!first || !last) return path;

    dtPolyRef polygons[mostPolygons];
    int count = 0;
    if (dtStatusFailed(
            query_->findPath(first, last, &start.x, &end.x, &filter, polygons, &count, mostPolygons)) ||
        count == 0)
        return path;
    path.status = NavPath::Status::Complete;
    // The goal can't be reached, or the path needs more than 256 polygons. It then ends where its
    // last polygon is nearest to the goal, which is copied first because end is overwritten.
    if (polygons[count - 1] != last) {
        path.status = NavPath::Status::Partial;
        const vec3 goal = end;
        query_->closestPointOnPoly(polygons[count - 1], &goal.x, &end.x, nullptr);
    }
    vec3 corners[mostPolygons];
    unsigned char flags[mostPolygons];
    dtPolyRef along[mostPolygons];
    int cornerCount = 0;
    query_->findStraightPath(&start.x, &end.x, polygons, count, &corners[0].x, flags, along, &cornerCount,
                             mostPolygons);
    path.corners.assign(corners, corners + cornerCount);
    for (int i = 0; i < cornerCount; ++i)
        if (flags[i] & DT_STRAIGHTPATH_OFFMESH_CONNECTION) path.links.push_back(i);
    return path;
}

}  // namespace platform
