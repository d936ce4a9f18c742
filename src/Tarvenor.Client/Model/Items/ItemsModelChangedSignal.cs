namespace Tarvenor.Model.Items;

/// <summary>The player's items changed.</summary>
public sealed class ItemsModelChangedSignal : Signal;
