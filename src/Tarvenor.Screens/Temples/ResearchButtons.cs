namespace Tarvenor.Ui.Screens.Temples;

/// <summary>The buttons at the foot of a power's column.</summary>
[Flags]
public enum ResearchButtons
{
    None = 0,
    Instant = 1,
    Research = 2,
    BuyResources = 4,
    UpgradeBuilding = 8,
    JumpToDivinePower = 16,
}
