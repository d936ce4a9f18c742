namespace Tarvenor.Ui.Framework.Signals;

/// The player follows a requirement to the building that must grow first.
public sealed class UiStepDownRequirementsStackSignal : Signal;
