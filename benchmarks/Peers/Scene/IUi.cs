namespace Tarvenor.Benchmarks;

/// A toolkit that shows the scene.
interface IUi
{
    /// Objects that the toolkit itself counts in its tree.
    int Nodes { get; }
    /// Everything new; the old scene is dropped.
    void Build(int cells);
    void Change(int cell, string amount, float share);
    void Layout();
    /// Makes what is drawn, without pixels.
    void Draw();
}
