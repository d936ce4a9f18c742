namespace Tarvenor.WorldMap.Figures;

/// <summary>The clips that every figure has.</summary>
public enum FigureClip
{
    Idle,
    Walk,
    Attack,
    Hit,
    Die,
    /// <summary>Rises and roars. Only guardians use this clip and the next.</summary>
    Evolve,
    /// <summary>Breathes with a bowed head.</summary>
    Captive,
}
