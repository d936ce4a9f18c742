namespace Tarvenor.Ui.Data.Alliances;

/// <summary>Where the bonuses of an alliance building count.</summary>
public enum AllianceBuildingModifierType
{
    Global = 0,
    Territory = 1,
}
