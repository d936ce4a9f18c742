namespace Tarvenor.Engine;

/// <summary>The range of a graphic's vertices in the array, valid until the next packing.</summary>
struct CanvasRange
{
    public CanvasMesh? Mesh;
    public int Start, Room, Packing;
    /// <summary>The translation with which the vertices were written, if there was no rotation or scale.</summary>
    public Vector3 Step;
    public bool IsStep;
    /// <summary>The area of the graphic in canvas space, and the tiles for which it was sorted.</summary>
    public Vector2 Min, Max;
    public TileRect Tiles;

    /// <summary>With `grow`, the area is only enlarged. Bars and numbers change their size all the time, which should not change the order.</summary>
    public void Cover(Vector2 min, Vector2 max, bool grow) =>
        (Min, Max) = grow ? (Vector2.Min(Min, min), Vector2.Max(Max, max)) : (min, max);
    public void Cover(Rect area)
    {
        var step = new Vector2(Step.X, Step.Y);
        Cover(area.Min + step, area.Max + step, grow: true);
    }

    public readonly bool IsIn(CanvasMesh mesh) => Mesh == mesh && Packing == mesh.Packing;
}
