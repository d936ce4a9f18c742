using Tarvenor.Frame.Orders;
using Tarvenor.Net;

namespace Tarvenor.Model.MarchPresets;

/// <summary>The player's orders to his presets. A method returns false while the last order for the same preset is pending.</summary>
public sealed class MarchPresetOrders
{
    [Inject] public OrderSender Sender { get; set; }
    [Inject] public IMarchPresetService Service { get; set; }

    public static OrderKey KeyOf(int presetId) => new("march preset", presetId);

    public bool Set(
        int presetId, IReadOnlyDictionary<UiTroopId, int> troops, string guardianId, string name, string hexColor,
        Action? done = null, Action<AnswerFailure>? failed = null)
    {
        var kept = new Dictionary<UiTroopId, int>(troops);      // the caller may change them before the request is made
        return Sender.Send(KeyOf(presetId), Service, () => Service.Set(presetId, kept, guardianId, name, hexColor), done, failed);
    }

    public bool Delete(int presetId, Action? done = null, Action<AnswerFailure>? failed = null) =>
        Sender.Send(KeyOf(presetId), Service, () => Service.Delete(presetId), done, failed);

    public bool Rename(int presetId, string name, Action? done = null, Action<AnswerFailure>? failed = null) =>
        Sender.Send(KeyOf(presetId), Service, () => Service.Rename(presetId, name), done, failed);
}
