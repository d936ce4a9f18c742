/*
 * Connects the main view and the running program. While registered, a coroutine moves the server's
 * clock and checks the network again and again. Pause and quit events from the view are turned
 * into signals, and changes in reachability are written to ApplicationModel, whose setter closes
 * or reopens connections. Requests for the loading indicator are collected and shown as one state.
 * OnRegister and OnRemove mirror each other, so a listener added in one must be removed in the
 * other.
 */
using System.Collections;
using Tarvenor.Core;
using Tarvenor.Frame.FeatureFlags;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.Logouts;
using Tarvenor.Frame.Prefs;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Net;
using Tarvenor.Services.Logging;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Frame.Application;

/// <summary>Ticks the server's clock, watches the network, and keeps the loading indicator.</summary>
public sealed class ApplicationMediator : Mediator
{
    readonly LoadingIndicatorRequests m_loadingIndicatorRequests = new();
    readonly InternetConnectivityChecker m_internetConnectivity = new();
    Routine? m_ticker;
    bool m_paused;

    [Inject] public MainView View { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }
    [Inject] public GamePausedSignal GamePausedSignal { get; set; }
    [Inject] public GameQuitSignal GameQuitSignal { get; set; }
    [Inject] public ShowLoadingIndicatorSignal ShowLoadingIndicatorSignal { get; set; }
    [Inject] public ResetLoadingIndicatorSignal ResetLoadingIndicatorSignal { get; set; }
    [Inject] public TouchSwipeEnableSignal TouchSwipeEnableSignal { get; set; }
    [Inject] public LoginModel LoginModel { get; set; }
    [Inject] public LogoutPlayerSignal LogoutPlayerSignal { get; set; }
    [Inject] public SessionEnd SessionEnd { get; set; }
    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }
    [Inject] public ITrackingService TrackingService { get; set; }
    [Inject] public FeatureFlagsUpdatedSignal FeatureFlagsUpdatedSignal { get; set; }

    public override void OnRegister()
    {
        // The model's flag starts as false, so the network counts as present until the checker
        // says otherwise. The first time, this announces a change of connectivity but reopens
        // nothing, since no connection has been marked as lost yet.
        ApplicationModel.IsInternetReachable = true;
        View.OnPaused += OnPaused;
        View.OnQuit += OnQuit;
        m_internetConnectivity.reachabilityChangedDelegate += OnReachabilityChanged;
        ShowLoadingIndicatorSignal.AddListener(OnShowLoadingIndicator);
        ResetLoadingIndicatorSignal.AddListener(OnResetLoadingIndicator);
        FeatureFlagsUpdatedSignal.AddListener(OnFeatureFlagsUpdated);
        m_ticker = StartCoroutine(Tick());
        // Must come before the next line, which relies on Instance being there.
        MainThreadQueue.Initialize();
        MainThreadQueue.Instance!.SetExceptionHandler(OnMainThreadQueueException);
    }

    public override void OnRemove()
    {
        // Takes the handler back so that the queue no longer calls a removed mediator. The queue
        // may be gone by now, hence the check for null.
        MainThreadQueue.Instance?.SetExceptionHandler(null);
        StopCoroutine(m_ticker);
        View.OnPaused -= OnPaused;
        View.OnQuit -= OnQuit;
        m_internetConnectivity.reachabilityChangedDelegate -= OnReachabilityChanged;
        ShowLoadingIndicatorSignal.RemoveListener(OnShowLoadingIndicator);
        ResetLoadingIndicatorSignal.RemoveListener(OnResetLoadingIndicator);
        FeatureFlagsUpdatedSignal.RemoveListener(OnFeatureFlagsUpdated);
    }

    /// <summary>
    /// Does one round, then hands control back until the next frame. The loop has no end of its own
    /// and runs until OnRemove or OnQuit stops the coroutine.
    /// </summary>
    IEnumerator Tick()
    {
        while (true)
        {
            ServerTimeModel.Tick();
            m_internetConnectivity.Update();
            yield return null;
        }
    }

    void OnPaused(bool paused)
    {
        // Lets only real changes through: two pauses in a row count once, and a first "resumed"
        // does nothing, because the field starts as false.
        if (m_paused == paused) return;
        m_paused = paused;
        // Status, tracking and the stored time concern a player in the game; the log entry and the
        // signal below go out even without a login.
        if (LoginModel.IsLoggedIn)
        {
            ApplicationModel.ApplicationStatus = ApplicationModel.ApplicationStatusType.Resume;
            string change = paused ? TrackingLifecycleType.TO_BACKGROUND : TrackingLifecycleType.TO_FOREGROUND;
            TrackingService.Track(TrackingEvent.AppLifecycle.SetParameter(TrackingParameters.LIFECYCLE, change));
            // Stored only on the way into the background, and only when the clock has a time; a
            // value of 0 would otherwise replace the last good one.
            if (paused && ServerTimeModel.CurrentTime > 0) TvPlayerPrefs.PausedServerTime = ServerTimeModel.CurrentTime;
        }
        ErrorTracking.Log(paused ? "Application paused" : "Application resumed");
        // Comes last, so that whatever answers the signal already finds the new status and the
        // stored time.
        GamePausedSignal.Dispatch(paused);
    }

    void OnQuit()
    {
        // The clock and the network check stop first, so they do not run on while the program is
        // being closed.
        StopCoroutine(m_ticker);
        GameQuitSignal.Dispatch();
    }

    /// <summary>
    /// More than a note: the setter closes the chat connection when the network goes, and opens the
    /// lost connections again when it returns.
    /// </summary>
    void OnReachabilityChanged(bool reachable) => ApplicationModel.IsInternetReachable = reachable;

    void OnShowLoadingIndicator(bool enable, IndicatorHandleType kind)
    {
        // The wish is recorded under its kind and not shown directly; IsShown then decides for the
        // requests as a whole.
        m_loadingIndicatorRequests.Set(kind, enable);
        ShowLoadingIndicator();
    }

    void OnResetLoadingIndicator()
    {
        m_loadingIndicatorRequests.Reset();
        ShowLoadingIndicator();
    }

    void ShowLoadingIndicator()
    {
        bool shown = m_loadingIndicatorRequests.IsShown;
        View.m_loadingIndicator.SetSafeActive(shown);
        // Swiping is the reverse of the indicator: shown sends false and blocks it, hidden sends
        // true and allows it again.
        TouchSwipeEnableSignal.Dispatch(!shown);
    }

    /// <summary>Too much hangs on this one to change it in the middle of a game.</summary>
    void OnFeatureFlagsUpdated(string flag)
    {
        if (flag == FeatureFlags.FeatureFlags.ENABLE_CRAFTING) LogoutPlayerSignal.Dispatch();
    }

    /// <summary>
    /// Receives what an action in the main thread queue has thrown. The exception is logged before
    /// the session is given up, so the cause is on record by the time the session ends.
    /// </summary>
    void OnMainThreadQueueException(Exception exception)
    {
        Logger.Exception(this, "Caught exception in MainThreadQueue", exception);
        SessionEnd.GiveUp("an answer could not be handled");
    }
}
