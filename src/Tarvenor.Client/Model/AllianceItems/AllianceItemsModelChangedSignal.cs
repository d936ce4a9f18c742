namespace Tarvenor.Model.AllianceItems;

/// The items of the alliance changed.
public sealed class AllianceItemsModelChangedSignal : Signal;
