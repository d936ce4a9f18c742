namespace Tarvenor.Model.AllianceBuildings;

/// Groups of alliance buildings, numbered as on the wire.
public enum AllianceBuildingCategory
{
    Invalid = 0,
    Citadel = 1,
    Resources = 2,
}
