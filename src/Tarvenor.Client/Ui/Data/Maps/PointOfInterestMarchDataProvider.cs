using Tarvenor.Model.Marches;
using Tarvenor.Ui.Data.Players;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Maps;

/// <summary>Finds the marches that head for a farming ground, an alliance building or a contested place, by the id of that place.</summary>
public class PointOfInterestMarchDataProvider
{
    [Inject] public ExtendedMarchModel MarchModel { get; set; }
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }

    /// <summary>Of everybody, also those on their way home.</summary>
    public List<long> GetMarchIdsForPointOfInterest(long placeableId) => MarchModel.GetByTarget(placeableId)?.ConvertAll(march => march.march!.id) ?? [];

    public bool HasOwnMarch(long placeableId) => GetOwnMarch(placeableId) != -1;

    /// <summary>The player's army there; -1 if he has none or it is on its way home. Spies do not count.</summary>
    public long GetOwnMarch(long placeableId)
    {
        int playerId = PlayerDataProvider.GetId();
        foreach (var march in MarchModel.GetByTarget(placeableId) ?? [])
            if (march.march!.player?.id == playerId && march.march.marchType != Shr.MarchType.MarchType_ESPIONAGE && !IsMarchReturning(march.march.id))
                return march.march.id;
        return -1;
    }

    public bool IsMarchReturning(long marchId) =>
        MarchModel.Get(marchId)?.march is { } march && WmMarchDataModel.IsReturningMarch(MapDataMarch.ConvertMarchType(march.marchType));
}
