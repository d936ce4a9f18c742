namespace Tarvenor.Benchmarks;

/// <summary>A UI toolkit that displays the scene.</summary>
interface IUi
{
    /// <summary>The number of objects in the toolkit's own tree.</summary>
    int Nodes { get; }
    /// <summary>Creates a new scene and drops the old one.</summary>
    void Build(int cells);
    void Change(int cell, string amount, float share);
    void Layout();
    /// <summary>Prepares the draw calls without rendering pixels.</summary>
    void Draw();
}
