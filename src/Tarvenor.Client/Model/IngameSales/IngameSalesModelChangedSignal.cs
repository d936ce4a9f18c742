namespace Tarvenor.Model.IngameSales;

/// The sales changed.
public sealed class IngameSalesModelChangedSignal : Signal;
