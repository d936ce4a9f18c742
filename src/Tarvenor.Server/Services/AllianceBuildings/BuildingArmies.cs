using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// Finds the armies that stay in the buildings of alliances, and those on their way there. Those who come to fight or to spy do not count.
sealed class BuildingArmies(MarchBook marches)
{
    /// In the order in which they set out.
    public IEnumerable<MarchRow> Inside(MapThingRow building) => To(building).Where(march => march.HasArrived);

    public IEnumerable<MarchRow> Coming(MapThingRow building) => To(building).Where(march => !march.HasArrived);

    /// Those inside come first.
    public IEnumerable<MarchRow> All(MapThingRow building) => Inside(building).Concat(Coming(building));

    public static long SizeOf(IEnumerable<MarchRow> armies) => armies.Sum(march => march.Troops.Sum(troop => (long)troop.Ready));

    IEnumerable<MarchRow> To(MapThingRow building) => marches.All.Where(march => march.TargetId == building.Id && march.Stage != MarchStage.Returning
        && march.Errand is MarchType_CONSTRUCT or MarchType_REPAIR or MarchType_GARRISON or MarchType_FARM or MarchType_DESTRUCT).OrderBy(march => march.Id);
}
