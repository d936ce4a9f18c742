namespace Tarvenor.WorldMap.Data;

/// A dialog is fully open.
public sealed class DialogOpenCompletedSignal : Signal;
