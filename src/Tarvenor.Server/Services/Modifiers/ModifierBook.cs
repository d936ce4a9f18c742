/*
 * Stores two kinds of modifiers in one table, told apart by ExpiresAt. Timed ones are written by
 * Start, under keys that decide what replaces what, and removed by the job EndBoost. Lasting ones
 * have ExpiresAt 0 and are matched by Follow against what the sources grant now. Sum and InForce
 * check the time themselves, so a modifier stops counting on time even if its job has yet to run.
 */
using Tarvenor.Rules;
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;

namespace Tarvenor.Server.Services.Modifiers;

/// <summary>The modifiers of all players. Clients apply only the modifiers listed here and derive none themselves.</summary>
sealed class ModifierBook(World world, IReadOnlyList<IModifierSource> sources) : IPlayerPart, IFollowUp
{
    const string BOOST_JOB = "boost";

    public int Rank => 1;

    /// <summary>Adds up the modifiers for a value of the player's city. For marches, use `MarchModifiers`.</summary>
    public ModifierSum Sum(long player, params ReadOnlySpan<Shr.ModifierTarget> targets) => Sum(player, _ => true, targets);

    /// <summary>Only includes modifiers whose source matches the predicate.</summary>
    public ModifierSum Sum(long player, Predicate<Shr.ModifierSource> counts, params ReadOnlySpan<Shr.ModifierTarget> targets)
    {
        var sum = new ModifierSum();
        // A row counts once, even if its target is listed twice. Whether a row adds to the sum as
        // one type or another depends on its target, through ModifierTypes.
        foreach (var row in world.Table<ModifierRow>().Of(player))
            if (targets.Contains(row.Target) && counts(row.Source) && !IsOver(row)) sum.Add(ModifierTypes.Of(row.Target), row.Factor, row.Summand);
        return sum;
    }

    /// <summary>Starts a boost, which replaces one of the same category. For several items, the durations are added up.</summary>
    public void StartBoost(long player, string item, Shr.ModifierMetadata boost, int amount, PushQueue push) => Start(player,
        $"boost/{boost.boostCategory}", new()
        {
            Target = boost.modifierTarget,
            Factor = (float)boost.parameterValue,
            ExpiresAt = world.Now + boost.duration / 1000 * amount,
            Category = boost.boostCategory,
            Item = item,
        }, push);

    /// <summary>Starts or extends a temporary absolute bonus.</summary>
    public void Extend(long player, string item, Shr.ModifierTarget target, float summand, long seconds, PushQueue push)
    {
        string key = $"extra/{target}";
        // Time left is kept: at 1000, adding 300 seconds to a bonus that ends at 1600 gives 1900,
        // but 1300 if there is none or it has ended. The summand is not added up; the new one
        // replaces the old.
        long from = Math.Max(world.Now, world.Table<ModifierRow>().Get(player, key)?.ExpiresAt ?? 0);
        Start(player, key, new() { Target = target, Summand = summand, ExpiresAt = from + seconds, Item = item }, push);
    }

    /// <summary>Starts a boost from a sacrificed guardian's skill. It replaces the sacrifice boost with the same target.</summary>
    public void StartSacrificeBoost(long player, Shr.ModifierTarget target, Shr.ModifierValues values, long seconds, PushQueue push) =>
        Start(player, $"sacrifice/{target}",
            new() { Target = target, Factor = values.factor, Summand = values.summand, ExpiresAt = world.Now + seconds },
            push, Shr.ModifierSource.ModifierSource_SACRIFICED_GUARDIAN);

    /// <summary>
    /// Replaces whatever is stored under the key. The new row gets a new id, so clients must be
    /// told to delete the old one, and the old job is unplanned so that just one end is pending for
    /// each key.
    /// </summary>
    void Start(long player, string key, ModifierRow row, PushQueue push, Shr.ModifierSource source = Shr.ModifierSource.ModifierSource_ITEM_BOOST)
    {
        if (world.Table<ModifierRow>().Get(player, key) is { } old) push.Delete(player, Message(old));
        (row.Id, row.Source) = (world.NextId(), source);
        push.Save(player, Message(world.Table<ModifierRow>().Add(player, key, row)));
        world.Unplan(BOOST_JOB, player, key);
        world.Plan(row.ExpiresAt, BOOST_JOB, player, key);
    }

    [Job(BOOST_JOB)]
    void EndBoost(JobRow job, PushQueue push)
    {
        // Does nothing if the row is gone or now ends later than this job assumed.
        if (world.Table<ModifierRow>().Get(job.Player, job.Target) is not { } row || !IsOver(row)) return;
        world.Table<ModifierRow>().Remove(row);
        push.Delete(job.Player, Message(row));
    }

    /// <summary>
    /// Brings the lasting modifiers in line with the sources and pushes only the differences.
    /// Source, target and origin form the key, so two grants that agree in all three make
    /// ToDictionary throw.
    /// </summary>
    public void Follow(long player, PushQueue push)
    {
        var table = world.Table<ModifierRow>();
        var grants = sources.SelectMany(s => s.Grants(player)).ToDictionary(g => $"{g.Source}/{g.Target}/{g.Origin}");
        // Rows with an end time belong to Start and are left alone. The copy is needed because the
        // loop removes rows from the table it reads.
        foreach (var gone in table.Of(player).Where(r => r.ExpiresAt == 0 && !grants.ContainsKey(r.Key)).ToArray())
        {
            table.Remove(gone);
            push.Delete(player, Message(gone));
        }
        foreach (var (key, grant) in grants)
        {
            var row = table.Get(player, key);
            if (row != null && row.Factor == grant.Factor && row.Summand == grant.Summand) continue;
            // A changed grant keeps its id, so clients receive a new value for a modifier they
            // know instead of a second one.
            row = table.Add(player, key,
                new() { Id = row?.Id ?? world.NextId(), Source = grant.Source, Target = grant.Target, Factor = grant.Factor, Summand = grant.Summand });
            push.Save(player, Message(row));
        }
    }

    public void Tell(long player, Resp.DynamicStartupData state) => state.modifiers = [.. world.Table<ModifierRow>().Of(player).Select(Message)];

    /// <summary>Returns all active modifiers.</summary>
    public IEnumerable<Shr.Modifier> InForce(long player) => world.Table<ModifierRow>().Of(player).Where(row => !IsOver(row)).Select(Message);

    /// <summary>
    /// The end itself counts as over: with ExpiresAt 1000, a row is in force at 999 and over at
    /// 1000. EndBoost is planned for exactly that moment and would otherwise leave the row in
    /// place.
    /// </summary>
    bool IsOver(ModifierRow row) => row.ExpiresAt > 0 && world.Now >= row.ExpiresAt;

    static Shr.Modifier Message(ModifierRow row) => new()
    {
        id = row.Id,
        value = new() { factor = row.Factor, summand = row.Summand },
        source = row.Source,
        appliesTo = row.Target,
        expiresAt = row.ExpiresAt,
        boostCategory = row.Category,
        itemId = row.Item,
    };
}
