namespace Tarvenor.Ui.Framework.Signals;

/// The player wants to send an army to what is chosen on the map.
public sealed class UiSetupArmySignal : Signal;
