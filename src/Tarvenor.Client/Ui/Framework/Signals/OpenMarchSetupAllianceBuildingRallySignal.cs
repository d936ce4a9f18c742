namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The player wants to rally against the alliance building with this id.</summary>
public sealed class OpenMarchSetupAllianceBuildingRallySignal : Signal<long>;
