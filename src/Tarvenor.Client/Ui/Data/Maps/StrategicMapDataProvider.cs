using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Maps;

/// <summary>Answers from the server's last description of the strategic map.</summary>
public sealed class StrategicMapDataProvider : IStrategicMapDataProvider
{
    [Inject] public StrategicMapModel Model { get; set; }

    public IReadOnlyList<AllianceMemberData> AllianceMembers => Model.AllianceMembers;
    public IReadOnlyList<StrategicMapModel.AllianceBuilding> AllianceBuildings => Model.AllianceBuildings;
}
