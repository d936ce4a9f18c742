namespace Tarvenor.WorldMap.Figures;

/// <summary>The materials that a figure can be drawn with.</summary>
public enum FigureFinish
{
    Awake,
    /// <summary>A guardian that has not been summoned.</summary>
    Stone,
    Captive,
    /// <summary>A sacrificed guardian. The ghosts of shrines recolour it.</summary>
    Burnt,
}
