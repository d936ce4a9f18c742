namespace Tarvenor.Ui.Framework.Formatters;

/// Lends timers that run by themselves.
public interface IUiTimerManager
{
    UiTimer GetTimer();
    /// Nobody is called back from then on. The caller forgets the timer.
    void ReleaseTimer(UiTimer timer);
}
