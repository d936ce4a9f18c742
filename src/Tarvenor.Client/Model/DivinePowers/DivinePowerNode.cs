namespace Tarvenor.Model.DivinePowers;

/// <summary>A power with its place in the tree of its group.</summary>
public sealed class DivinePowerNode(Resp.DivinePower definition, UiDivinePowerGroup group, int templeLevel)
{
    public Resp.DivinePower Definition { get; } = definition;
    public string Id => Definition.id;
    public UiDivinePowerGroup Group { get; } = group;
    /// <summary>Of the temple, or of the alliance.</summary>
    public int TempleLevel { get; } = templeLevel;
    /// <summary>-1 until the tree is laid out.</summary>
    public int Row { get; set; } = -1;
    public int IndexInRow { get; set; }
    /// <summary>For each level the powers that it needs, and which of their levels. The first level is 0.</summary>
    public List<(DivinePowerNode Power, int Level)>[] Parents { get; } = [.. definition.levels.Select(_ => new List<(DivinePowerNode, int)>())];
    /// <summary>How many levels of other powers need the first one.</summary>
    public int Branches { get; set; }

    /// <summary>Stands best in the middle of its row.</summary>
    public bool IsFork => Branches > 1 || Parents is [{ Count: > 1 }, ..];
}
