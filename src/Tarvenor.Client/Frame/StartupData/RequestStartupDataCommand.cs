using Tarvenor.Frame.Application;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.Logouts;
using Tarvenor.Frame.Prefs;
using Tarvenor.Net;
using Tarvenor.Net.Push;

namespace Tarvenor.Frame.StartupData;

/// Brings the game definitions, from the kept file if that is still right, and then opens the push connection, on which the player's state follows.
public sealed class RequestStartupDataCommand : Command
{
    const string SERVICE = "load";
    const int MORE_ATTEMPTS = 3;
    const float ATTEMPT_DELAY = 2;

    [Inject] public IStartupDataService StartupDataService { get; set; }
    [Inject] public NotificationConnectionManager NotificationConnectionManager { get; set; }
    [Inject] public ResponseStaticStartupDataReceivedSignal ResponseStaticStartupDataReceivedSignal { get; set; }
    [Inject] public ShowLoadingIndicatorSignal ShowLoadingIndicatorSignal { get; set; }
    [Inject] public GameErrorSignal GameErrorSignal { get; set; }
    [Inject] public LogoutPlayerSignal LogoutPlayerSignal { get; set; }
    [Inject] public LoginModel LoginModel { get; set; }
    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }
    [Inject] public AnswerWatch AnswerWatch { get; set; }
    [Inject] public IRoutineRunner RoutineRunner { get; set; }

    public override void Execute()
    {
        ShowLoadingIndicatorSignal.Dispatch(true, IndicatorHandleType.StartupData);
        AskForHash(MORE_ATTEMPTS);
    }

    void AskForHash(int attemptsLeft) => AnswerWatch.Run<Resp.CurrentStartupHash>(SERVICE, "hash", () => StartupDataService.Hash(), HandleHash, _ => TryAgain(attemptsLeft, AskForHash));

    void HandleHash(Resp.CurrentStartupHash? answer)
    {
        string known = TvPlayerPrefs.StartupDataHash;
        if (answer != null && known.Length > 0 && known == answer.hash && StaticDataCache.Read(known) is { } kept)
        {
            ResponseStaticStartupDataReceivedSignal.Dispatch(kept);
            Connect();
        }
        else
        {
            Download(MORE_ATTEMPTS);
        }
    }

    void Download(int attemptsLeft)
    {
        ResponseStaticStartupDataReceivedSignal.AddOnce(Keep);
        string method = StartupData.StartupDataService.StaticMethodFor(LoginModel.ApiVersion);
        AnswerWatch.Run<object>(SERVICE, method, () => StartupDataService.Static(), _ => Connect(), _ => TryAgain(attemptsLeft, Download));
    }

    /// The hash is stored only behind the file, so half a file is never taken for a whole one.
    void Keep(Resp.StaticStartupDataWithHash data)
    {
        if (!StaticDataCache.Write(data)) return;
        TvPlayerPrefs.StartupDataHash = data.hash;
        TvPlayerPrefs.Save();
    }

    void Connect() => NotificationConnectionManager.RecreateStompConnection(force: false);

    /// During the first login the login screen shows what went wrong; later nobody else would.
    void TryAgain(int attemptsLeft, Action<int> attempt)
    {
        if (!LoginModel.IsLoggedIn) return;
        if (attemptsLeft > 0)
        {
            RoutineRunner.DelayedCall(ATTEMPT_DELAY, () => attempt(attemptsLeft - 1));
            return;
        }
        GameErrorSignal.Dispatch(new("base.errors.error", "base.errors.no_internet_connection", true, true, "", GameErrorCallbackType.None));
        LogoutPlayerSignal.Dispatch();
    }
}
