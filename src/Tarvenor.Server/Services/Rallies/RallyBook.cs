using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.Rallies;

/// <summary>The rallies of all alliances with their marches.</summary>
sealed class RallyBook(World world, MarchBook marches)
{
    public IEnumerable<RallyRow> All => world.Table<RallyRow>().All;
    public RallyRow? Find(long id) => All.FirstOrDefault(rally => rally.Id == id);
    public IEnumerable<RallyRow> Of(int alliance) => All.Where(rally => rally.AllianceId == alliance);

    public RallyRow Add(long owner, RallyRow rally)
    {
        rally.Id = world.NextId();
        return world.Table<RallyRow>().Add(owner, rally.Id, rally);
    }

    public RallyRow Edit(RallyRow rally) => world.Table<RallyRow>().Edit(rally);
    public void Remove(RallyRow rally) => world.Table<RallyRow>().Remove(rally);

    public MarchRow LeaderOf(RallyRow rally) => marches.Of(rally.Owner).First(march => march.Id == rally.MarchId);
    public bool IsWaiting(RallyRow rally) => LeaderOf(rally).Stage == MarchStage.Gathering;

    /// <summary>Returns the armies of allies, including those on their way to the owner's city, in the order in which they joined.</summary>
    public IEnumerable<MarchRow> SupportersOf(RallyRow rally) => marches.All
        .Where(march => march.RallyId == rally.Id && march.Id != rally.MarchId && march.Stage != MarchStage.Returning).OrderBy(march => march.Id);

    public long TroopsIn(RallyRow rally) => SupportersOf(rally).Append(LeaderOf(rally)).Sum(march => march.Troops.Sum(troop => (long)troop.Ready));
}
