namespace Tarvenor.Model.Marches;

/// The server refused a march: why, and the error's group.
public sealed class MarchErrorSignal : Signal<UiMarchErrorType, int>;
