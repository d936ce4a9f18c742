namespace Tarvenor.Frame.WorldSelection;

/// <summary>Updates the worlds in which the player can start a new city.</summary>
public sealed class WorldSelectionAvailableWorldsReceivedCommand : Command
{
    [Inject] public Resp.AvailableWorldList Worlds { get; set; }
    [Inject] public WorldSelectionModel WorldSelectionModel { get; set; }

    public override void Execute() => WorldSelectionModel.UpdateAvailableWorlds(Worlds);
}
