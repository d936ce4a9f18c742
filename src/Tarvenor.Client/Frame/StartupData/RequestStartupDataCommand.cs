using Tarvenor.Frame.Application;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.Logouts;
using Tarvenor.Frame.Prefs;
using Tarvenor.Net;
using Tarvenor.Net.Push;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Frame.StartupData;

/// <summary>Brings the game definitions, from the kept file if that is still right, and then opens the push connection, on
/// which the player's state follows.</summary>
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
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public RetrySignal RetrySignal { get; set; }
    [Inject] public ITrackingService TrackingService { get; set; }
    [Inject] public AnswerWatch AnswerWatch { get; set; }
    [Inject] public IRoutineRunner RoutineRunner { get; set; }

    public override void Execute()
    {
        ShowLoadingIndicatorSignal.Dispatch(true, IndicatorHandleType.StartupData);
        AskForHash(MORE_ATTEMPTS);
    }

    void AskForHash(int attemptsLeft) =>
        AnswerWatch.Run<Resp.CurrentStartupHash>(SERVICE, "hash", () => StartupDataService.Hash(),
            HandleHash, failure => TryAgain(failure, attemptsLeft, AskForHash));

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

    /// <summary>The watch gives up after a while, a download that still arrives does not.</summary>
    void Download(int attemptsLeft)
    {
        bool isKept = false;
        string method = StartupData.StartupDataService.StaticMethodFor(LoginModel.ApiVersion);
        AnswerWatch.Run<object>(SERVICE, method, () => StartupDataService.Static().Then(data =>
        {
            isKept = true;
            Keep(data);
        }), _ => End(new(AnswerFailureKind.Transport)), End);

        void End(AnswerFailure failure)
        {
            if (!isKept) TryAgain(failure, attemptsLeft, Download);
        }
    }

    /// <summary>The hash is stored only behind the file, so half a file is never taken for a whole one.</summary>
    void Keep(Resp.StaticStartupDataWithHash data)
    {
        TrackingService.LoadEventStep(LoadingSteps.STATIC_DATA_RECEIVED);
        if (StaticDataCache.Write(data))
        {
            TvPlayerPrefs.StartupDataHash = data.hash;
            TvPlayerPrefs.Save();
        }
        Connect();
    }

    void Connect() => NotificationConnectionManager.RecreateStompConnection(force: false);

    /// <summary>During the first login the login screen shows what went wrong; later nobody else would.</summary>
    void TryAgain(AnswerFailure failure, int attemptsLeft, Action<int> attempt)
    {
        if (failure.Kind == AnswerFailureKind.LoggedOut || ApplicationModel.IsFirstLogin) return;
        if (attemptsLeft > 0)
        {
            RoutineRunner.DelayedCall(ATTEMPT_DELAY, () => attempt(attemptsLeft - 1));
            return;
        }
        ShowLoadingIndicatorSignal.Dispatch(false, IndicatorHandleType.StartupData);
        RetrySignal.AddOnce(LogoutPlayerSignal.Dispatch);       // not at once: the box would go with everything else, unread
        GameErrorSignal.Dispatch(new("base.errors.error", "base.errors.gameserver_login_request", true, true, "", GameErrorCallbackType.Retry));
    }
}
