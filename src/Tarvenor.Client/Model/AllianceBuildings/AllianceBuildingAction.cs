namespace Tarvenor.Model.AllianceBuildings;

/// <summary>What a march can do at an alliance building, numbered as on the wire.</summary>
public enum AllianceBuildingAction
{
    Invalid = 0,
    Construct = 1,
    Farm = 2,
    Garrison = 3,
    Attack = 4,
    Recapture = 5,
    Repair = 6,
    Destruct = 7,
}
