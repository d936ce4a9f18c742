namespace Tarvenor.WorldMap.Data;

/// A dialog finished opening.
public sealed class DialogOpenCompletedSignal : Signal;
