using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Model;
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.WorldMap.Data;

/// <summary>The members and buildings of the player's alliance, as the strategic map shows them.</summary>
public sealed class StrategicMapModel : TvModel
{
    [Inject] public StrategicMapModelUpdatedSignal ModelUpdatedSignal { get; set; }

    public AllianceBuilding[] AllianceBuildings { get; private set; } = [];
    public List<AllianceMemberData> AllianceMembers { get; } = [];

    /// <summary>An answer without a list of buildings keeps the known ones. Entries without a tile are skipped.</summary>
    public void Update(Resp.StrategicMapInfo mapInfo)
    {
        AllianceMembers.Clear();
        Records.Apply(this, mapInfo.allianceMemberList?.members ?? [], member =>
            AllianceMembers.Add(new(new UiPlayerInfo(member.member), WmUtils.ToTile(member.coordinates))));
        if (mapInfo.allianceBuildingInfoList is { } list)
        {
            var placed = list.allianceBuildings.Where(building => building.coordinates.Count > 0);
            AllianceBuildings =
                [.. placed.Select(building => new AllianceBuilding(WmUtils.ToTile(building.coordinates[0]), (AllianceBuildingType)building.type))];
        }
        ModelUpdatedSignal.Dispatch();
    }

    public readonly record struct AllianceBuilding(IntVector2 Coordinates, AllianceBuildingType Type);
}
