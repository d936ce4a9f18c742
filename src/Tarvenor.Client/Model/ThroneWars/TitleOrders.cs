using Tarvenor.Frame.Orders;
using Tarvenor.Model.Players;

namespace Tarvenor.Model.ThroneWars;

/// <summary>The ruler's orders about the titles that he gives away.</summary>
public sealed class TitleOrders
{
    public static readonly OrderKey ChangeKey = new("title"), LoadKey = new("titles");

    [Inject] public OrderSender Sender { get; set; }
    [Inject] public IPlayerService Service { get; set; }

    /// <summary>Requests which players have which titles.</summary>
    public bool Load(Action? done = null) => Sender.Send(LoadKey, Service, () => Service.GetAssignedPlayerTitleList(), done);

    /// <summary>The model has the new holder before `done` is called.</summary>
    /// <param name="title">Null takes the present title away.</param>
    /// <param name="confirmed">The ruler knows that somebody else loses the title.</param>
    public bool Change(int playerId, string? title, bool confirmed, Action done) =>
        playerId >= 1 && Sender.Send(ChangeKey, Service, () => Service.RequestPlayerTitleChange(playerId, title, confirmed), () => Load(done));
}
