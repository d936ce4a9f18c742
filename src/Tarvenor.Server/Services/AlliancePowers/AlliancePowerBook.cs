/*
 * Joins the static definitions of divine powers with the stored progress rows of alliances. The
 * definitions are indexed by id on first use; the rows lie in one table under owner 0 and are
 * found by a key of alliance and power. Get reads without storing, while Edit creates a missing
 * row, so changes have to go through Edit. Values derives modifiers from the rows with a level
 * above 0, and MostMembers and Grants pass them on. Message and List turn rows into what clients
 * receive.
 */
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.AlliancePowers;

/// <summary>The divine powers of all alliances, and their modifiers for each member.</summary>
sealed class AlliancePowerBook(World world, AllianceBook alliances, StaticDataBook definitions) : IPlayerPart, IModifierSource
{
    /// <summary>
    /// Cut off the enum's name before the rest is compared with a power's targetId, so
    /// AllianceBuildingType_X is matched as X.
    /// </summary>
    const string TYPE_PREFIX = "AllianceBuildingType_";

    readonly Lazy<Dictionary<string, AlliancePower>> _powers = new(() => Index(definitions.Data));

    /// <summary>Sorted as in the research trees.</summary>
    public IEnumerable<AlliancePower> All => _powers.Value.Values;
    public AlliancePower? Find(string id) => _powers.Value.GetValueOrDefault(id);

    /// <summary>The powers that unlock the levels of a building, in their order.</summary>
    public IEnumerable<AlliancePower> StagesOf(Shr.AllianceBuildingType type) => All.Where(power =>
        power.Group == Shr.DivinePowerGroup.DivinePowerGroup_ALLIANCE_BUILDING && power.Definition.targetId == type.ToString()[TYPE_PREFIX.Length..]);

    /// <summary>
    /// Skips rows whose power is missing from the static data, so code that reads these rows can
    /// use the result of Find without a null check.
    /// </summary>
    public IEnumerable<AlliancePowerRow> Of(int alliance) =>
        world.Table<AlliancePowerRow>().Of(0).Where(row => row.AllianceId == alliance && Find(row.Power) != null);
    /// <summary>Returns an unsaved row for a power that the alliance has not begun.</summary>
    public AlliancePowerRow Get(int alliance, string power) =>
        world.Table<AlliancePowerRow>().Get(0, Key(alliance, power)) ?? new() { AllianceId = alliance, Power = power };

    public AlliancePowerRow Edit(int alliance, string power) =>
        world.Table<AlliancePowerRow>().Edit(0, Key(alliance, power)) ?? world.Table<AlliancePowerRow>().Add(0, Key(alliance, power), Get(alliance, power));

    public void Remove(AlliancePowerRow row) => world.Table<AlliancePowerRow>().Remove(row);

    public int MostMembers(AllianceRow alliance) => definitions.Data.maxAllianceMembers
        + (int)Values(alliance.Id).Where(value => value.Power.Definition.appliesTo == Shr.ModifierTarget.ModifierTarget_MAX_ALLIANCE_MEMBERS)
            .Sum(value => value.Values.summand);

    public IEnumerable<IModifierSource.Grant> Grants(long player) => alliances.MemberOf(player) is { } member
        ? Values(member.AllianceId).Select(value => new IModifierSource.Grant(
            Shr.ModifierSource.ModifierSource_ALLIANCE, value.Power.Definition.appliesTo, value.Power.Id, value.Values.factor, value.Values.summand))
        : [];

    public Resp.ActiveAllianceDivinePowerList List(int alliance) => new() { divinePowers = [.. Of(alliance).Select(Message)] };

    /// <summary>
    /// A DoneAt of 0 means that nothing is running, and levelChange is then null. Otherwise it
    /// names the level after the current one.
    /// </summary>
    public Resp.ActiveAllianceDivinePower Message(AlliancePowerRow row) => new()
    {
        divinePower = new()
        {
            id = row.Power,
            divinePowerGroup = Find(row.Power)!.Group,
            currentLevel = row.Level,
            levelChange = row.DoneAt == 0 ? null : new() { value = row.Level + 1, startedAt = row.StartedAt, doneAt = row.DoneAt },
        },
        favorite = row.IsFavorite,
        currentDonation = row.Donated,
        lastModifiedByPlayerId = (int)row.ChangedBy,
    };

    public void Tell(long player, Resp.DynamicStartupData state)
    {
        if (alliances.MemberOf(player) is { } member) state.activeAllianceDivinePowers = List(member.AllianceId);
    }

    /// <summary>Each level's value replaces that of the previous level.</summary>
    IEnumerable<(AlliancePower Power, Shr.ModifierValues Values)> Values(int alliance)
    {
        // Level 3 takes the first three entries and uses the third. Level 0 has to be filtered
        // out, because Last would throw on an empty sequence.
        foreach (var row in Of(alliance).Where(row => row.Level > 0))
            if (Find(row.Power)!.Definition.levels.Take(row.Level).Last().modifier is { } values) yield return (Find(row.Power)!, values);
    }

    /// <summary>
    /// Pads the alliance to ten digits: 42 becomes 0000000042, followed by a slash and the power's
    /// id. Planned research jobs carry the same key, so a new format would no longer match stored
    /// rows and jobs.
    /// </summary>
    static string Key(int alliance, string power) => $"{alliance:D10}/{power}";

    static Dictionary<string, AlliancePower> Index(Resp.StaticStartupData data)
    {
        var powers =
            from tree in new[] { data.allianceResearchTree!, data.allianceBuildingResearchTree! }
            from entry in tree.entries
            from power in entry.divinePowerList
            select new AlliancePower(power, entry.templeLevel);
        // Throws if an id occurs twice, so ids have to be unique across both trees.
        return powers.ToDictionary(power => power.Id);
    }
}
