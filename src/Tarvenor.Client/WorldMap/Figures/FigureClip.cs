namespace Tarvenor.WorldMap.Figures;

/// The clips that every figure has.
public enum FigureClip
{
    Idle,
    Walk,
    Attack,
    Hit,
    Die,
}
