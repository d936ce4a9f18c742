namespace Tarvenor.WorldMap.Data;

/// A dialog is fully gone.
public sealed class DialogCloseCompletedSignal : Signal;
