namespace Tarvenor.Model.AllianceBuildings;

/// <summary>What has become of an alliance building, numbered as on the wire.</summary>
public enum AllianceBuildingState
{
    Invalid = 0,
    Constructing = 1,
    Active = 2,
    Demolished = 3,
    Regenerating = 4,
    Invaded = 5,
    Repairing = 6,
}
