namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The player follows a requirement to the building that must grow first.</summary>
public sealed class UiStepDownRequirementsStackSignal : Signal;
