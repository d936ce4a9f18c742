namespace Tarvenor.WorldMap.Figures;

/// Names that the animator controllers of guardians share with their template. Each state is entered by the trigger of the same name.
public static class GuardianAnimations
{
    /// The object below the animator that holds the `SkinnedRenderer`.
    public const string SKIN = "Skin";
    public const string IDLE = "Idle", EVOLVE = "Evolve";
}
