namespace Tarvenor.Ui.Framework.Selections;

/// The running work that speed-up items are being chosen for.
public interface ISpeedUpProgress
{
    /// -1 until it has been measured.
    int RemainingSecondsTotal { get; }
    /// Below 1 when the rest can be finished for free.
    int RemainingSecondsUntilFree { get; }

    /// Previews on the progress bar how many seconds the chosen items would save.
    void ShowSaving(long seconds);
}
