using Tarvenor.Rules.Tables;

namespace Tarvenor.Server.Services.Payments;

/// An offer in the shop: ankhs and extras.
/// <param name="Id">Also identifies the offer's texts.</param>
/// <param name="Price">In whole units of the currency.</param>
/// <param name="Theme">The name of a colour scheme in the client.</param>
sealed record ProductBundle(string Id, int Price, int Ankhs, string Theme, params Gift[] Extras)
{
    /// The duration in days, after which the offer starts again; 0 for a permanent offer.
    public int Days { get; init; }
    /// The maximum number per player; 0 for no limit.
    public int Quantity { get; init; }
    public int PercentOff { get; init; }
}
