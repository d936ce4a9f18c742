namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The player wants to rally against the place of the throne wars that has this id on the map.</summary>
public sealed class OpenMarchSetupThroneWarsLocationRallySignal : Signal<long>;
