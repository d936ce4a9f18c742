namespace Tarvenor.Ui.Data.Buildings;

/// Tells everything that keeps the player from building or upgrading.
public interface IBuildingRestrictionProvider
{
    /// <param name="currentLevel">0 asks about one more building of the type.</param>
    UiBuildingRestriction GetBuildRestriction(UiBuildingType type, int currentLevel);
}
