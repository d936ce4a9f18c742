using Tarvenor.Rules.Tables;

namespace Tarvenor.Server.Services.Payments;

/// An offer of the shop: ankhs with extras.
/// <param name="Id">Names the texts of the offer, too.</param>
/// <param name="Price">In whole units of the market's currency.</param>
/// <param name="Theme">A look that clients know.</param>
sealed record ProductBundle(string Id, int Price, int Ankhs, string Theme, params Gift[] Extras)
{
    /// Days after which the offer begins anew; 0 for always.
    public int Days { get; init; }
    /// How often each player may take it; 0 without a limit.
    public int Quantity { get; init; }
    public int PercentOff { get; init; }
}
