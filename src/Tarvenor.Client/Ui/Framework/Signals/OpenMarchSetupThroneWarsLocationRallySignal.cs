namespace Tarvenor.Ui.Framework.Signals;

/// The player wants to rally against the place of the throne wars that has this id on the map.
public sealed class OpenMarchSetupThroneWarsLocationRallySignal : Signal<long>;
