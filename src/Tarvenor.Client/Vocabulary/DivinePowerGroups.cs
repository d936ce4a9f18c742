namespace Tarvenor.Vocabulary;

/// What sets the trees of divine powers apart.
public static class DivinePowerGroups
{
    /// Its powers belong to the alliance, not to the player.
    public static bool IsOfAlliance(this UiDivinePowerGroup group) => group is UiDivinePowerGroup.Alliance or UiDivinePowerGroup.AllianceBuilding;
}
