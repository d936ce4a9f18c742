namespace Tarvenor.Ui.Screens.MarchSetups.Armies;

public abstract partial class UiMarchSetupViewModel
{
    /// <summary>The kinds of march that can be set up. Their names are part of text keys.</summary>
    public enum UiMarchSetupType
    {
        Invalid = 0,
        Monster = 1,
        Farming = 2,
        Attack = 3,
        RallyPvE = 4,
        Reinforcement = 5,
        RallyPvP = 6,
        AllianceBuildingFarming = 7,
        AllianceBuildingConstruction = 8,
        AllianceBuildingGarrison = 9,
        RallyAllianceBuilding = 10,
        AllianceBuildingDestruct = 11,
        AllianceBuildingRepair = 12,
        RallyThroneWarsLocationAttack = 13,
        ThroneWarsLocationGarrison = 14,
    }
}
