/*
 * Answers what a player has researched by joining the stored rows with an index of temple powers
 * built from the static data. The service, the commands and the missions ask here for definitions,
 * levels and requirements, while ResearchWork makes the changes to the rows. A row is running
 * while its DoneAt is above 0, and its Level is then still the last finished one. Modifiers, power
 * points and unlocked troops therefore follow only when the research ends.
 */
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.BuildingType;

namespace Tarvenor.Server.Services.Research;

/// <summary>The players' researched divine powers, with their modifiers, unlocked troops and power points.</summary>
sealed class ResearchBook(World world, BuildingBook buildings, StaticDataBook definitions) : IPlayerPart, IPowerSource, IModifierSource
{
    /// <summary>
    /// Built at the first lookup and then kept, so definitions.Data is not read during
    /// construction.
    /// </summary>
    readonly Lazy<Dictionary<string, TemplePower>> _powers = new(() => Index(definitions.Data));

    /// <summary>Returns null for an unknown id and for alliance powers.</summary>
    public TemplePower? Find(string id) => _powers.Value.GetValueOrDefault(id);
    public ResearchRow? Get(long player, string id) => world.Table<ResearchRow>().Get(player, id);
    /// <summary>
    /// 0 stands both for a power without a row and for one whose first level is still running.
    /// </summary>
    public int Level(long player, string id) => Get(player, id)?.Level ?? 0;

    /// <summary>
    /// One running research occupies its whole temple, but not the other two.
    /// </summary>
    public bool IsBusy(long player, Shr.BuildingType temple) => Known(player).Any(known => known.Row.DoneAt > 0 && known.Power.Temple == temple);

    /// <summary>True if the temple's level and the researched powers fulfil the requirements of the given one-based level.</summary>
    public bool IsWithinReach(long player, TemplePower power, int level) =>
        !buildings.IsLocked(player, power.Temple)
        && buildings.Highest(player, power.Temple) >= power.TempleLevel
        && power.Definition.levels[level - 1].requirement.All(needed => Level(player, needed.id) >= needed.level);

    /// <summary>Also true for troops that require no research.</summary>
    public bool HasUnlocked(long player, Shr.TroopId troop)
    {
        string name = troop.ToString()["TroopId_".Length..];
        // The pattern fails if no power targets the troop, which makes the result true. Otherwise
        // at least one finished level is needed.
        return _powers.Value.Values.FirstOrDefault(power => power.Definition.targetId == name) is not { } unlocking || Level(player, unlocking.Id) > 0;
    }

    /// <summary>Adds up the power points of all researched levels.</summary>
    public long Power(long player) => Known(player).Sum(known => known.Power.Definition.levels.Take(known.Row.Level).Sum(level => (long)level.power));

    /// <summary>Each level's modifier replaces that of the previous level.</summary>
    public IEnumerable<IModifierSource.Grant> Grants(long player)
    {
        // Level 3 grants the modifier of levels[2] alone. Level 0 takes no levels and grants
        // nothing, as does a current level without a modifier.
        foreach (var (row, power) in Known(player))
            if (power.Definition.levels.Take(row.Level).LastOrDefault()?.modifier is { } value)
                yield return new(Shr.ModifierSource.ModifierSource_DIVINE_POWER, power.Definition.appliesTo, power.Id, value.factor, value.summand);
    }

    public void Tell(long player, Resp.DynamicStartupData state) => state.activeDivinePowers = [.. Known(player).Select(known => Message(known.Row))];

    /// <summary>
    /// The row's power must still have a definition, because the result of Find is used unchecked.
    /// Tell ensures this through Known, and the job in ResearchWork by its own check.
    /// </summary>
    public Resp.ActiveDivinePower Message(ResearchRow row) => new()
    {
        id = row.Key,
        divinePowerGroup = Find(row.Key)!.Definition.divinePowerGroup,
        currentLevel = row.Level,
        levelChange = row.DoneAt == 0 ? null : new() { value = row.Level + 1, startedAt = row.StartedAt, doneAt = row.DoneAt },
    };

    /// <summary>Skips powers whose definition no longer exists.</summary>
    IEnumerable<(ResearchRow Row, TemplePower Power)> Known(long player)
    {
        foreach (var row in world.Table<ResearchRow>().Of(player))
            if (Find(row.Key) is { } power) yield return (row, power);
    }

    static Dictionary<string, TemplePower> Index(Resp.StaticStartupData data)
    {
        (Resp.TempleTreeInfo Tree, Shr.BuildingType Building)[] temples =
        [
            (data.templeOfWarTree!, BuildingType_TEMPLE_OF_WAR),
            (data.templeOfProtectionTree!, BuildingType_TEMPLE_OF_PROTECTION),
            (data.templeOfWealthTree!, BuildingType_TEMPLE_OF_WEALTH),
        ];
        // The required temple level belongs to the tree entry, so all powers of an entry share it.
        var powers =
            from temple in temples
            from entry in temple.Tree.entries
            from power in entry.divinePowerList
            select new TemplePower(power, temple.Building, entry.templeLevel);
        // Ids must be unique across all three temples, as a duplicate throws here.
        return powers.ToDictionary(power => power.Id);
    }
}
