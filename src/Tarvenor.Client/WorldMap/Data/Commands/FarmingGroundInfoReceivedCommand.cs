using Tarvenor.Model.Marches;

namespace Tarvenor.WorldMap.Data;

/// <summary>Stores a farming ground's details with the marches that gather there.</summary>
public sealed class FarmingGroundInfoReceivedCommand : Command
{
    [Inject] public ExtendedMarchModel Model { get; set; }
    [Inject] public Resp.MapFarmingGround MapFarmingGround { get; set; }

    public override void Execute() => Model.AddFarmingGroundTargetInfo(MapFarmingGround);
}
