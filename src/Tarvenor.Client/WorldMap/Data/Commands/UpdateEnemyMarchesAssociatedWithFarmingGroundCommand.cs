using Tarvenor.Model.Marches;
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.WorldMap.Data;

/// <summary>Forgets the known marches of another player when a farming ground that this player occupies changes: they are probably out of date.</summary>
public sealed class UpdateEnemyMarchesAssociatedWithFarmingGroundCommand : Command
{
    [Inject] public MapDataFarmingGround MapDataFarmingGround { get; set; }
    [Inject] public ExtendedMarchModel ExtendedMarchModel { get; set; }
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }

    public override void Execute()
    {
        int occupierId = MapDataFarmingGround.OccupierId;
        if (occupierId == PlayerDataProvider.GetId() || ExtendedMarchModel.GetByPlayer(occupierId) is not { } marches) return;
        for (int i = marches.Count - 1; i >= 0; i--) ExtendedMarchModel.Remove(marches[i].march!.id);
    }
}
