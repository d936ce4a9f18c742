namespace Tarvenor.Model.IngameSales;

/// <summary>The sales changed.</summary>
public sealed class IngameSalesModelChangedSignal : Signal;
