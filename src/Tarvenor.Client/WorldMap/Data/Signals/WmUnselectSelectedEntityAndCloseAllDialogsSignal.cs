namespace Tarvenor.WorldMap.Data;

/// <summary>Asks to end the map selection and close every dialog.</summary>
public sealed class WmUnselectSelectedEntityAndCloseAllDialogsSignal : Signal;
