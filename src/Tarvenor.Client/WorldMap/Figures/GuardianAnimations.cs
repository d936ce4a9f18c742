namespace Tarvenor.WorldMap.Figures;

/// <summary>Names that the animator controllers of guardians share with their template. Each state is entered by the trigger of the same name.</summary>
public static class GuardianAnimations
{
    /// <summary>The object below the animator that holds the `SkinnedRenderer`.</summary>
    public const string SKIN = "Skin";
    public const string IDLE = "Idle", EVOLVE = "Evolve";
}
