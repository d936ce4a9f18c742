namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Nothing leads the player's eyes any more: something new may open by itself.</summary>
public sealed class AllUiJobsFinishedSignal : Signal;
