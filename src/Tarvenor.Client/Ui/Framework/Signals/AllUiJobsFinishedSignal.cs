namespace Tarvenor.Ui.Framework.Signals;

/// Nothing leads the player's eyes any more: something new may open by itself.
public sealed class AllUiJobsFinishedSignal : Signal;
