namespace Tarvenor.Frame.WorldSelection;

/// <summary>Updates the worlds in which the player has a city.</summary>
public sealed class WorldSelectionRegisteredWorldsReceivedCommand : Command
{
    [Inject] public Resp.RegisteredWorldList Worlds { get; set; }
    [Inject] public WorldSelectionModel WorldSelectionModel { get; set; }

    public override void Execute() => WorldSelectionModel.UpdateRegisteredWorlds(Worlds);
}
