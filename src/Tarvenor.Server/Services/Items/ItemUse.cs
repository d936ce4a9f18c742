using Tarvenor.Server.Core.Pushing;

namespace Tarvenor.Server.Services.Items;

/// Somebody uses some of an item.
/// <param name="Target">What it is used on, in words of the item's own: a slot, a name, a number. Often empty.</param>
sealed record ItemUse(long Player, Resp.ItemData Item, int Amount, string Target, Req.ItemTargetType TargetType, PushQueue Push)
{
    /// The tile that it is used on, if the target is one.
    public Shr.Coordinates? Coordinates { get; init; }

    /// Of all the used ones together.
    public double Value => Item.effectMetadata!.parameterValue * Amount;
    public string Parameter => Item.effectMetadata!.parameterType;
}
