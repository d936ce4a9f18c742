using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>Finds the armies inside alliance buildings and those on their way there, except attackers and spies.</summary>
sealed class BuildingArmies(MarchBook marches, StaticDataBook definitions)
{
    /// <summary>All that are on their way, whichever building they go to.</summary>
    public IEnumerable<MarchRow> OnTheWay => AtWork.Where(march => !march.HasArrived);

    /// <summary>Sorted by departure.</summary>
    public IEnumerable<MarchRow> Inside(MapThingRow building) => To(building).Where(march => march.HasArrived);

    public IEnumerable<MarchRow> Coming(MapThingRow building) => To(building).Where(march => !march.HasArrived);

    /// <summary>The armies inside come first.</summary>
    public IEnumerable<MarchRow> All(MapThingRow building) => Inside(building).Concat(Coming(building));

    public static long SizeOf(IEnumerable<MarchRow> armies) => armies.Sum(march => march.Troops.Sum(troop => (long)troop.Ready));

    public double PowerInside(MapThingRow building) =>
        Inside(building).Sum(march => march.Troops.Sum(troop => (double)troop.Ready * definitions.Troop(troop.Id).power));

    IEnumerable<MarchRow> AtWork => marches.All.Where(march => march.Stage != MarchStage.Returning
        && march.Errand is MarchType_CONSTRUCT or MarchType_REPAIR or MarchType_GARRISON or MarchType_FARM or MarchType_DESTRUCT);

    IEnumerable<MarchRow> To(MapThingRow building) => AtWork.Where(march => march.TargetId == building.Id).OrderBy(march => march.Id);
}
