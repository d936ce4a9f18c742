namespace Tarvenor.Model.Alliances;

/// A gift was claimed or has expired. The second value is its status before.
public sealed class AlliancesGiftStatusChangedSignal : Signal<Resp.AllianceGift, Resp.AllianceGiftStatus>;
