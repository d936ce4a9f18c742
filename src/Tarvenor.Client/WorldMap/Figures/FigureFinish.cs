namespace Tarvenor.WorldMap.Figures;

/// The materials that a figure can be drawn with.
public enum FigureFinish
{
    Awake,
    /// A guardian that has not been summoned.
    Stone,
    Captive,
    /// A sacrificed guardian. The ghosts of shrines recolour it.
    Burnt,
}
