namespace Tarvenor.Engine;

/// Where a graphic's vertices lie, as long as nobody packed the array since.
struct CanvasRange
{
    public CanvasMesh? Mesh;
    public int Start, Room, Packing;
    /// The placement with which the vertices were written, as far as it is nothing but a step.
    public Vector3 Step;
    public bool IsStep;
    /// What the graphic covers in the space of the canvas, and the tiles for which it was put into the order of drawing.
    public Vector2 Min, Max;
    public TileRect Tiles;

    /// A graphic that stays where it was only grows: bars and numbers go up and down all the time.
    public void Cover(Vector2 min, Vector2 max, bool grow) =>
        (Min, Max) = grow ? (Vector2.Min(Min, min), Vector2.Max(Max, max)) : (min, max);
    public void Cover(Rect area)
    {
        var step = new Vector2(Step.X, Step.Y);
        Cover(area.Min + step, area.Max + step, grow: true);
    }

    public readonly bool IsIn(CanvasMesh mesh) => Mesh == mesh && Packing == mesh.Packing;
}
