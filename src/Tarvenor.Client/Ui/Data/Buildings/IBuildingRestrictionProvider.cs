namespace Tarvenor.Ui.Data.Buildings;

/// <summary>Tells everything that keeps the player from building or upgrading.</summary>
public interface IBuildingRestrictionProvider
{
    /// <param name="currentLevel">0 asks about one more building of the type.</param>
    UiBuildingRestriction GetBuildRestriction(UiBuildingType type, int currentLevel);
}
