namespace Tarvenor.Content.Figures.Rigs;

/// <summary>The skeleton that all figures share. Front legs and wings use the bones of the arms, and the smoke of a
/// floating figure those of the tail.</summary>
enum Bone
{
    Root, Hips, Chest, Neck, Head, Jaw,
    Tail1, Tail2, Tail3,
    ArmL, ForeL, HandL, ArmR, ForeR, HandR,
    LegL, ShinL, FootL, LegR, ShinR, FootR,
    EarL, EarR,
    /// <summary>For other moving parts, such as a trunk, hair or an orb.</summary>
    Extra,
}
