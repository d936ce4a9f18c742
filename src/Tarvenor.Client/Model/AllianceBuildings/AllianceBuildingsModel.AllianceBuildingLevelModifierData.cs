namespace Tarvenor.Model.AllianceBuildings;

public sealed partial class AllianceBuildingsModel
{
    /// <summary>A bonus that a level of a building gives.</summary>
    public sealed record AllianceBuildingLevelModifierData(Shr.ModifierTarget m_modifierTarget, Shr.ModifierValues? m_modifierValues);
}
