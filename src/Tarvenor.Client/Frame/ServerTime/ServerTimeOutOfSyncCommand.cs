using Tarvenor.Frame.StartupData;

namespace Tarvenor.Frame.ServerTime;

/// <summary>Asks for the whole state again, as pushes or seconds are missing.</summary>
public sealed class ServerTimeOutOfSyncCommand : Command
{
    [Inject] public IStartupDataService StartupDataService { get; set; }

    public override void Execute() => StartupDataService.Current();
}
