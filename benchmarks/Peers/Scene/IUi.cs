namespace Tarvenor.Benchmarks;

/// A UI toolkit that displays the scene.
interface IUi
{
    /// The number of objects in the toolkit's own tree.
    int Nodes { get; }
    /// Creates a new scene and drops the old one.
    void Build(int cells);
    void Change(int cell, string amount, float share);
    void Layout();
    /// Prepares the draw calls without rendering pixels.
    void Draw();
}
