namespace Tarvenor.Model.AllianceItems;

/// <summary>The items of the alliance changed.</summary>
public sealed class AllianceItemsModelChangedSignal : Signal;
