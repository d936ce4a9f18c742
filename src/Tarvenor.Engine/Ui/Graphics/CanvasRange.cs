namespace Tarvenor.Engine;

/// Where a graphic's vertices lie, as long as nobody packed the array since.
struct CanvasRange
{
    public CanvasMesh? Mesh;
    public int Start, Room, Packing;

    public readonly bool IsIn(CanvasMesh mesh) => Mesh == mesh && Packing == mesh.Packing;
}
