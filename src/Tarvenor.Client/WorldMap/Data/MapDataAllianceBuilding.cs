using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.WorldMap.Data;

/// A building of an alliance on the world map.
public sealed class MapDataAllianceBuilding : AbstractWmAreaOfInterest
{
    public AllianceBuildingType Type { get; set; }
    public int Level { get; set; }
    /// -1 for nobody's.
    public int AllianceId { get; set; } = -1;
    public string AllianceName { get; set; } = "";
    public string AllianceTag { get; set; } = "";
    /// Who holds it against its owners; -1 for nobody.
    public int InvaderAllianceId { get; set; } = -1;
    public bool IsAllied { get; set; }
}
