namespace Tarvenor.Server.StaticData;

/// Short forms to define costs.
static class Price
{
    public static Shr.Cost In(Shr.ResourceName resource, long amount) => new() { resourceName = resource, amount = (int)Math.Min(amount, int.MaxValue) };

    /// The same amount of each resource.
    public static List<Shr.Cost> InEach(long amount, params Shr.ResourceName[] resources) => [.. resources.Select(r => In(r, amount))];
}
