namespace Tarvenor.Frame.WorldSelection;

/// Updates the worlds in which the player has a city.
public sealed class WorldSelectionRegisteredWorldsReceivedCommand : Command
{
    [Inject] public Resp.RegisteredWorldList Worlds { get; set; }
    [Inject] public WorldSelectionModel WorldSelectionModel { get; set; }

    public override void Execute() => WorldSelectionModel.UpdateRegisteredWorlds(Worlds);
}
