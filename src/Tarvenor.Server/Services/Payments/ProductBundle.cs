using Tarvenor.Rules.Tables;

namespace Tarvenor.Server.Services.Payments;

/// <summary>An offer in the shop: ankhs and extras.</summary>
/// <param name="Id">Also identifies the offer's texts.</param>
/// <param name="Price">In whole units of the currency.</param>
/// <param name="Theme">The name of a colour scheme in the client.</param>
sealed record ProductBundle(string Id, int Price, int Ankhs, string Theme, params Gift[] Extras)
{
    /// <summary>The duration in days, after which the offer starts again; 0 for a permanent offer.</summary>
    public int Days { get; init; }
    /// <summary>The maximum number per player; 0 for no limit.</summary>
    public int Quantity { get; init; }
    public int PercentOff { get; init; }
}
