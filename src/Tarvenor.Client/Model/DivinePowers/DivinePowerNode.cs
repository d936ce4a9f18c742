namespace Tarvenor.Model.DivinePowers;

/// A power with its place in the tree of its group.
public sealed class DivinePowerNode(Resp.DivinePower definition, UiDivinePowerGroup group, int templeLevel)
{
    public Resp.DivinePower Definition { get; } = definition;
    public string Id => Definition.id;
    public UiDivinePowerGroup Group { get; } = group;
    /// Of the temple, or of the alliance.
    public int TempleLevel { get; } = templeLevel;
    /// -1 until the tree is laid out.
    public int Row { get; set; } = -1;
    public int IndexInRow { get; set; }
    /// For each level the powers that it needs, and which of their levels. The first level is 0.
    public List<(DivinePowerNode Power, int Level)>[] Parents { get; } = [.. definition.levels.Select(_ => new List<(DivinePowerNode, int)>())];
    /// How many levels of other powers need the first one.
    public int Branches { get; set; }

    /// Stands best in the middle of its row.
    public bool IsFork => Branches > 1 || Parents is [{ Count: > 1 }, ..];
}
