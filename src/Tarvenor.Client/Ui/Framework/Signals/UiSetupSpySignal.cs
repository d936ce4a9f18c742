namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The player wants to spy on what is chosen on the map.</summary>
public sealed class UiSetupSpySignal : Signal;
