namespace Tarvenor.Ui.Framework.Formatters;

/// Provides timers that are updated automatically.
public interface IUiTimerManager
{
    UiTimer GetTimer();
    /// Ends all callbacks. The caller must not use the timer afterwards, since it is reused.
    void ReleaseTimer(UiTimer timer);
}
