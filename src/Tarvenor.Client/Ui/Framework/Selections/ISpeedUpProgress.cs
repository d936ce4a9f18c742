namespace Tarvenor.Ui.Framework.Selections;

/// <summary>The running work that speed-up items are being chosen for.</summary>
public interface ISpeedUpProgress
{
    /// <summary>-1 until it has been measured.</summary>
    int RemainingSecondsTotal { get; }
    /// <summary>Below 1 when the rest can be finished for free.</summary>
    int RemainingSecondsUntilFree { get; }

    /// <summary>Previews on the progress bar how many seconds the chosen items would save.</summary>
    void ShowSaving(long seconds);
}
