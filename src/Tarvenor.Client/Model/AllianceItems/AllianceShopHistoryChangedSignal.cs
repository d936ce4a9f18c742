namespace Tarvenor.Model.AllianceItems;

/// <summary>The purchases of the alliance changed.</summary>
public sealed class AllianceShopHistoryChangedSignal : Signal;
