namespace Tarvenor.Rules.Tables;

/// <summary>An amount of a resource or an item, used in rewards and chests.</summary>
public readonly record struct Gift(string Type, long Amount, bool IsItem)
{
    public static Gift Of(Shr.ResourceName resource, long amount) => new(resource.ToString()["ResourceName_".Length..], amount, false);
    public static Gift Of(string item, long amount = 1) => new(item, amount, true);

    public Resp.Reward ToReward() => new() { category = IsItem ? "ITEM" : "RESOURCE", type = Type, amount = Amount };
}
