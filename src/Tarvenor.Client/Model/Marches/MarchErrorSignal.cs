namespace Tarvenor.Model.Marches;

/// The server refused a march: why, and the error's group. The player is told whatever screen is open.
public sealed class MarchErrorSignal : Signal<UiMarchErrorType, int>;
