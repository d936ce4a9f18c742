namespace Tarvenor.Model.AllianceItems;

/// The purchases of the alliance changed.
public sealed class AllianceShopHistoryChangedSignal : Signal;
