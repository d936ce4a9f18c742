namespace Tarvenor.WorldMap.Data;

/// Asks to end the map selection and close every dialog.
public sealed class WmUnselectSelectedEntityAndCloseAllDialogsSignal : Signal;
