namespace Tarvenor.Ui.Framework.Formatters;

/// <summary>Provides timers that are updated automatically.</summary>
public interface IUiTimerManager
{
    UiTimer GetTimer();
    /// <summary>Ends all callbacks. The caller must not use the timer afterwards, since it is reused.</summary>
    void ReleaseTimer(UiTimer timer);
}
