namespace Tarvenor.Ui.Screens.Marches;

/// <summary>What the player can do about a march.</summary>
[Flags]
public enum MarchActions
{
    None = 0,
    More = 1,
    GoTo = 2,
    Ignore = 4,
    Shield = 8,
    Boost = 16,
    Recall = 32,
}
