/*
 * Reads rally details from RallyModel and serves as the base for the providers of particular
 * targets, which start from GetTarget. Details that are not loaded show up as null there and
 * become -1 or an invalid place here.
 */
using Tarvenor.Core;
using Tarvenor.Model.Rallies;
using Tarvenor.Ui.Data.Maps;

namespace Tarvenor.Ui.Data.Rallies;

/// <summary>Reads the loaded details of rallies.</summary>
public class RallyDetailDataProvider : IRallyDetailDataProvider
{
    [Inject] public RallyModel RallyModel { get; set; }

    public void GetRallyIds(List<long> rallyIds) => RallyModel.GetRallyIds(rallyIds);

    /// <summary>
    /// 0 means that the details are loaded but name no stamina cost.
    /// </summary>
    public int GetStaminaCost(long rallyId) => RallyModel.GetRallyDetail(rallyId) is { } detail ? StaminaCosts.Of(detail.costs) ?? 0 : -1;

    public IntVector2 GetLocation(long rallyId) => GetTarget(rallyId)?.coordinates is { } place ? new(place.x, place.y) : IntVector2.s_invalid;
    public IReadOnlyList<AllianceWarInfo> GetRallyWarInfos() => RallyModel.GetRallyWarInfos();
    public bool TryGetRallyWarInfo(long targetId, out AllianceWarInfo? allianceWarInfo) => RallyModel.TryGetRallyWarInfo(targetId, out allianceWarInfo);

    protected Resp.RallyTarget? GetTarget(long rallyId) => RallyModel.GetRallyDetail(rallyId)?.target;
}
