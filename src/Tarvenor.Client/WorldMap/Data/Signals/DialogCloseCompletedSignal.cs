namespace Tarvenor.WorldMap.Data;

/// A dialog finished closing.
public sealed class DialogCloseCompletedSignal : Signal;
