namespace Tarvenor.Frame.StartupData;

/// Fills the models that live on the game definitions.
public sealed class StaticStartupDataReceivedCommand : Command
{
    [Inject] public Resp.StaticStartupDataWithHash Received { get; set; }
    [Inject] public StartupDataModel StartupDataModel { get; set; }

    public override void Execute() => StartupDataModel.Initialize(Received.data ?? new(), Received.hash);
}
