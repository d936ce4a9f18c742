namespace Tarvenor.WorldMap.Placements;

/// <summary>Builds flat frames: rectangles with a rectangular hole. Their four inner corners come before the four outer ones.</summary>
public static class BuildingAreaViewBuilder
{
    const float FRAME_WIDTH = 0.1f;

    static readonly int[] s_indices = [0, 1, 5, 0, 5, 4, 1, 2, 6, 1, 6, 5, 2, 3, 7, 2, 7, 6, 3, 0, 4, 3, 4, 7];

    /// <param name="outerEdge">How far the frame begins inside the area.</param>
    /// <param name="innerEdge">How far it ends inside the area.</param>
    public static void BuildMesh(out Vector3[] positions, out int[] indices, Rect area, float outerEdge, float innerEdge)
    {
        positions = [.. Corners(area, innerEdge).Concat(Corners(area, outerEdge)).Select(corner => new Vector3(corner.X, 0, corner.Y))];
        indices = s_indices;
    }

    /// <summary>The corners' places in the unit square.</summary>
    public static void BuildUvs(out Vector2[] uvs, float outerEdge, float innerEdge)
    {
        var unit = new Rect(0, 0, 1, 1);
        uvs = [.. Corners(unit, innerEdge), .. Corners(unit, outerEdge)];
    }

    /// <summary>1 on the inner edge, 0 on the outer one.</summary>
    public static void BuildEdgeUvs(out Vector2[] uvs) => uvs = [.. Enumerable.Repeat(Vector2.UnitX, 4), .. Enumerable.Repeat(Vector2.Zero, 4)];

    /// <summary>The frame around a building's tiles, with its middle at the object's origin.</summary>
    public static SceneObject BuildAreaView(Material material, float width, float height)
    {
        BuildMesh(out var positions, out int[] indices, new(-width / 2, -height / 2, width, height), outerEdge: 0, FRAME_WIDTH);
        BuildEdgeUvs(out var uvs);
        var mesh = new Mesh { Name = "WmBuildingAreaViewMesh" };
        mesh.SetVertices(positions);
        mesh.SetUv(0, uvs);
        mesh.SetTriangles(indices);
        var view = new SceneObject("WmBuildingAreaViewMesh");
        view.Add<MeshFilter>().SharedMesh = mesh;
        view.Add<MeshRenderer>().SharedMaterial = material;
        return view;
    }

    static IEnumerable<Vector2> Corners(Rect area, float inset)
    {
        Vector2 min = area.Min + new Vector2(inset), max = area.Max - new Vector2(inset);
        return [min, new(max.X, min.Y), max, new(min.X, max.Y)];
    }
}
