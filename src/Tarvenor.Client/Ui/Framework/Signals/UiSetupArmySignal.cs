namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The player wants to send an army to what is chosen on the map.</summary>
public sealed class UiSetupArmySignal : Signal;
