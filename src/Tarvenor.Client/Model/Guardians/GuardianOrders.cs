using Tarvenor.Frame.Orders;
using Tarvenor.Net;

namespace Tarvenor.Model.Guardians;

/// <summary>The player's orders for guardians. A method returns false while the last order with its key is pending; otherwise it calls `done` or `failed`.
/// Only `Summon` and `Evolve` are answered with the guardian. The other changes arrive as pushes, which may come just after `done`.</summary>
public sealed class GuardianOrders
{
    public static readonly OrderKey CityGuardianKey = new("city guardian"), AllCaptivesKey = new("release guardians");

    [Inject] public OrderSender Sender { get; set; }
    [Inject] public IGuardiansService Service { get; set; }

    /// <summary>The key for summoning and evolving a kind.</summary>
    public static OrderKey KeyOf(string guardianId) => new("guardian", guardianId);
    /// <summary>The key for releasing and sacrificing a captive.</summary>
    public static OrderKey KeyOfCaptive(long uniqueId) => new("captive", uniqueId);

    public bool Summon(string guardianId, Action? done = null, Action<AnswerFailure>? failed = null) =>
        Sender.Send(KeyOf(guardianId), Service, () => Service.Summon(guardianId), done, failed);

    public bool Evolve(string guardianId, Action? done = null, Action<AnswerFailure>? failed = null) =>
        Sender.Send(KeyOf(guardianId), Service, () => Service.Evolve(guardianId), done, failed);

    public bool SetAsCityGuardian(long uniqueId, Action? done = null, Action<AnswerFailure>? failed = null) =>
        Sender.Send(CityGuardianKey, Service, () => Service.SetAsCityGuardian(uniqueId), done, failed);

    public bool Sacrifice(long uniqueId, Action? done = null, Action<AnswerFailure>? failed = null) =>
        Sender.Send(KeyOfCaptive(uniqueId), Service, () => Service.Sacrifice(uniqueId), done, failed);

    public bool SetFree(long uniqueId, Action? done = null, Action<AnswerFailure>? failed = null) =>
        Sender.Send(KeyOfCaptive(uniqueId), Service, () => Service.SetFree(uniqueId), done, failed);

    public bool SetAllFree() => Sender.Send(AllCaptivesKey, Service, () => Service.SetAllFree());
}
