namespace Tarvenor.WorldMap.Figures;

/// The clips that every figure has.
public enum FigureClip
{
    Idle,
    Walk,
    Attack,
    Hit,
    Die,
    /// Rises and roars. Only guardians use this clip and the next.
    Evolve,
    /// Breathes with a bowed head.
    Captive,
}
