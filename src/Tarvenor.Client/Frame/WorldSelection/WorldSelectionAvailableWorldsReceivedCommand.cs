namespace Tarvenor.Frame.WorldSelection;

/// Takes in the worlds in which the player may begin.
public sealed class WorldSelectionAvailableWorldsReceivedCommand : Command
{
    [Inject] public Resp.AvailableWorldList Worlds { get; set; }
    [Inject] public WorldSelectionModel WorldSelectionModel { get; set; }

    public override void Execute() => WorldSelectionModel.UpdateAvailableWorlds(Worlds);
}
