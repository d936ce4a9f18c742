/*
 * Runs a repeating cycle of jobs for each player. Begin plans the first offer; StartNext then
 * starts an offer and plans its own next run, while Start stores the row and plans Stop, which
 * removes it. Offers leaves out rows past their end, so an offer disappears on time even before
 * Stop has run.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;

namespace Tarvenor.Server.Services.Payments;

/// <summary>The weekly personal offer of each player, which lasts two days.</summary>
sealed class OfferBook(World world, ProductBook products) : IPlayerPart
{
    const string BEGIN = "offer", END = "offer end";
    /// <summary>
    /// Counted from the player's beginning, offers run on days 3 to 5, 10 to 12, 17 to 19 and so
    /// on.
    /// </summary>
    const long FIRST = 3 * DAY, BETWEEN = WEEK, LENGTH = 2 * DAY;

    public void Begin(long player) => world.Plan(world.Now + FIRST, BEGIN, player, "");

    public void Tell(long player, Resp.DynamicStartupData state) => state.targetedOffers = Offers(player);

    public List<Resp.PersonalOfferData> Offers(long player) =>
        [.. world.Table<OfferRow>().Of(player).Where(row => row.EndsAt > world.Now).Select(row => new Resp.PersonalOfferData
        {
            id = row.Id,
            viewedByUser = row.IsViewed,
            product = products.Offer(ProductTable.Personal, row.StartsAt, row.EndsAt),
        })];

    /// <summary>Ignores the ids of offers that have ended.</summary>
    public void MarkViewed(long player, IEnumerable<long> ids)
    {
        foreach (var row in world.Table<OfferRow>().Of(player).IntersectBy(ids, row => row.Id).ToArray()) world.Table<OfferRow>().Edit(row).IsViewed = true;
    }

    public void Start(long player, PushQueue push)
    {
        // The fixed key allows one offer per player. Starting another during its run also replaces
        // the planned end, so the old Stop cannot cut the new offer short.
        world.Table<OfferRow>().Add(player, "", new() { Id = world.NextId(), StartsAt = world.Now, EndsAt = world.Now + LENGTH });
        world.Unplan(END, player, "");
        world.Plan(world.Now + LENGTH, END, player, "");
        push.Save(player, new Resp.PersonalOfferDataList { personalOfferData = Offers(player) });
    }

    [Job(BEGIN)]
    void StartNext(JobRow job, PushQueue push)
    {
        Start(job.Player, push);
        world.Plan(world.Now + BETWEEN, BEGIN, job.Player, "");
    }

    [Job(END)]
    void Stop(JobRow job, PushQueue push)
    {
        if (world.Table<OfferRow>().Get(job.Player) is { } row) world.Table<OfferRow>().Remove(row);
        push.Save(job.Player, new Resp.PersonalOfferDataList());
    }
}
