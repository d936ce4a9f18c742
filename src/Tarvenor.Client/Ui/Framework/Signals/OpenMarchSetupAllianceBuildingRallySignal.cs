namespace Tarvenor.Ui.Framework.Signals;

/// The player wants to rally against the alliance building with this id.
public sealed class OpenMarchSetupAllianceBuildingRallySignal : Signal<long>;
