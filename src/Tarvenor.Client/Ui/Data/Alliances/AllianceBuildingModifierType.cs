namespace Tarvenor.Ui.Data.Alliances;

/// Where the bonuses of an alliance building count.
public enum AllianceBuildingModifierType
{
    Global = 0,
    Territory = 1,
}
