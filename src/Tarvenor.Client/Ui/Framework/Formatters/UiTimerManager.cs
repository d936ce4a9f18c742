/*
 * Hands out pooled timers through a behaviour that PostConstruct adds to the context view, so
 * GetTimer and ReleaseTimer fail until injection and PostConstruct have run.
 */
namespace Tarvenor.Ui.Framework.Formatters;

/// <summary>Provides timers that are updated automatically.</summary>
public sealed class UiTimerManager : IUiTimerManager, IPostConstruct
{
    UiTimerManagerBehaviour m_behaviour = null!;

    [Inject("contextView")] public SceneObject contextView { get; set; }

    public void PostConstruct() => m_behaviour = contextView.Add<UiTimerManagerBehaviour>();

    public UiTimer GetTimer() => m_behaviour.GetTimer();
    public void ReleaseTimer(UiTimer timer) => m_behaviour.ReleaseTimer(timer);
}
