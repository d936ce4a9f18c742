namespace Tarvenor.Ui.Framework.Signals;

/// A building has grown: perhaps the one that waited for it can grow now.
public sealed class UiStepUpRequirementsStackSignal : Signal;
