namespace Tarvenor.Model.Alliances;

/// <summary>A gift was claimed or has expired. The second value is its status before.</summary>
public sealed class AlliancesGiftStatusChangedSignal : Signal<Resp.AllianceGift, Resp.AllianceGiftStatus>;
