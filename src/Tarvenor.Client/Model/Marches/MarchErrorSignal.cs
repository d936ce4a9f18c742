namespace Tarvenor.Model.Marches;

/// <summary>The server refused a march: why, and the error's group. The player is told whatever screen is open.</summary>
public sealed class MarchErrorSignal : Signal<UiMarchErrorType, int>;
