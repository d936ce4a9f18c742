namespace Tarvenor.Model.AllianceBuildings;

/// <summary>Groups of alliance buildings, numbered as on the wire.</summary>
public enum AllianceBuildingCategory
{
    Invalid = 0,
    Citadel = 1,
    Resources = 2,
}
