using Tarvenor.Server.Core.Pushing;

namespace Tarvenor.Server.Services.Items;

/// <summary>The use of one or more items.</summary>
/// <param name="Target">The target in a format that depends on the item: a slot, a name or a number. Often empty.</param>
sealed record ItemUse(long Player, Resp.ItemData Item, int Amount, string Target, Req.ItemTargetType TargetType, PushQueue Push)
{
    /// <summary>The target tile, if there is one.</summary>
    public Shr.Coordinates? Coordinates { get; init; }

    /// <summary>The total value of all used items.</summary>
    public double Value => Item.effectMetadata!.parameterValue * Amount;
    public string Parameter => Item.effectMetadata!.parameterType;
}
