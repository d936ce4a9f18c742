namespace Tarvenor.Engine;

/// Where a graphic's vertices lie, as long as nobody packed the array since.
struct CanvasRange
{
    public CanvasMesh? Mesh;
    public int Start, Room, Packing;
    /// The placement with which the vertices were written, as far as it is nothing but a step.
    public Vector3 Step;
    public bool IsStep;

    public readonly bool IsIn(CanvasMesh mesh) => Mesh == mesh && Packing == mesh.Packing;
}
