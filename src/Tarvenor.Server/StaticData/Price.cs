namespace Tarvenor.Server.StaticData;

/// <summary>Short forms to define costs.</summary>
static class Price
{
    public static Shr.Cost In(Shr.ResourceName resource, long amount) => new() { resourceName = resource, amount = (int)Math.Min(amount, int.MaxValue) };

    /// <summary>The same amount of each resource.</summary>
    public static List<Shr.Cost> InEach(long amount, params Shr.ResourceName[] resources) => [.. resources.Select(r => In(r, amount))];
}
