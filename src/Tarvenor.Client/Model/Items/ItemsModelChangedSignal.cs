namespace Tarvenor.Model.Items;

/// The player's items changed.
public sealed class ItemsModelChangedSignal : Signal;
