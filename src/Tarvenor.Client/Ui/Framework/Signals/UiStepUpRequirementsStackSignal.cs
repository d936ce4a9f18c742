namespace Tarvenor.Ui.Framework.Signals;

/// <summary>A building has grown: perhaps the one that waited for it can grow now.</summary>
public sealed class UiStepUpRequirementsStackSignal : Signal;
