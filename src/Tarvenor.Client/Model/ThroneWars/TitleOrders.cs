using Tarvenor.Frame.Orders;
using Tarvenor.Model.Players;

namespace Tarvenor.Model.ThroneWars;

/// The ruler's orders about the titles that he gives away.
public sealed class TitleOrders
{
    public static readonly OrderKey ChangeKey = new("title"), LoadKey = new("titles");

    [Inject] public OrderSender Sender { get; set; }
    [Inject] public IPlayerService Service { get; set; }

    /// Requests which players have which titles.
    public bool Load(Action? done = null) => Sender.Send(LoadKey, Service, () => Service.GetAssignedPlayerTitleList(), done);

    /// The model has the new holder before `done` is called.
    /// <param name="title">Null takes the present title away.</param>
    /// <param name="confirmed">The ruler knows that somebody else loses the title.</param>
    public bool Change(int playerId, string? title, bool confirmed, Action done) =>
        playerId >= 1 && Sender.Send(ChangeKey, Service, () => Service.RequestPlayerTitleChange(playerId, title, confirmed), () => Load(done));
}
