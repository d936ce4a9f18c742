namespace Tarvenor.Vocabulary;

/// <summary>What sets the trees of divine powers apart.</summary>
public static class DivinePowerGroups
{
    /// <summary>Its powers belong to the alliance, not to the player.</summary>
    public static bool IsOfAlliance(this UiDivinePowerGroup group) => group is UiDivinePowerGroup.Alliance or UiDivinePowerGroup.AllianceBuilding;
}
