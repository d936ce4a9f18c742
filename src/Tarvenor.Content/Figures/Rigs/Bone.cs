namespace Tarvenor.Content.Figures.Rigs;

/// The one skeleton of all figures. Front legs and wings are arms, and the smoke of a floating figure is its tail.
enum Bone
{
    Root, Hips, Chest, Neck, Head, Jaw,
    Tail1, Tail2, Tail3,
    ArmL, ForeL, HandL, ArmR, ForeR, HandR,
    LegL, ShinL, FootL, LegR, ShinR, FootR,
    EarL, EarR,
    /// Whatever else moves: a trunk, hair, an orb.
    Extra,
}
