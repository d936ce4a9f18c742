using Tarvenor.Frame.Prefs;

namespace Tarvenor.Frame.Application;

/// <summary>Forgets the linked account and tries again without it.</summary>
public sealed class GoogleAccountNotFoundErrorCommand : Command
{
    [Inject] public RetrySignal RetrySignal { get; set; }
    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }

    public override void Execute()
    {
        TvPlayerPrefs.ResetGoogleAccountData();
        RetrySignal.Dispatch();
    }
}
