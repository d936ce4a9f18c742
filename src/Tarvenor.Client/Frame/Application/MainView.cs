using Tarvenor.Services.Trackers;

namespace Tarvenor.Frame.Application;

/// <summary>The first object of the first scene. Its waking starts everything: the context, and with it the game.</summary>
public sealed class MainView : View
{
    static MainView() => Statics.OnReset(() => MainViewExists = false);

    /// <summary>Set while somebody waits for the server.</summary>
    [Authored] public SceneObject? m_loadingIndicator;

    public delegate void SceneletPausedHandler(bool paused);
    public delegate void SceneletQuitHandler();

    public event SceneletPausedHandler? OnPaused;
    public event SceneletQuitHandler? OnQuit;

    public static bool MainViewExists { get; set; }

    protected override void OnWake()
    {
        ErrorLog.Open();
        MainThreadQueue.Initialize();
        new MainContext(this).Start();
        MainViewExists = true;
        base.OnWake();
        App.Paused += RaisePaused;
        App.Quitting += RaiseQuit;
    }

    protected override void OnDestroyed()
    {
        App.Paused -= RaisePaused;
        App.Quitting -= RaiseQuit;
        base.OnDestroyed();
    }

    void RaisePaused(bool paused) => OnPaused?.Invoke(paused);
    void RaiseQuit() => OnQuit?.Invoke();
}
