namespace Tarvenor.Content.Models.Stages;

/// <summary>Bakes ambient occlusion for models that extend below y = 0, which the algorithm would treat as ground.</summary>
static class SunkenShade
{
    const float DEPTH = 1.2f;

    /// <param name="part">An empty builder, which `draw` fills.</param>
    public static void AddShaded(this MeshBuilder b, MeshBuilder part, Action<MeshBuilder> draw)
    {
        part.At(0, DEPTH, 0, 0, () => draw(part));
        part.Bake();
        b.Add(part, MeshBuilder.Place(new(0, -DEPTH, 0)));
    }
}
