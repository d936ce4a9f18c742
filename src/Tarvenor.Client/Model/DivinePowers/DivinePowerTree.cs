/*
 * Builds in its constructor a graph of the powers and its layout in rows for each group; the
 * public methods then only look things up. Add makes the nodes and links them to the powers they
 * need, PutIntoRow derives rows from the links, and LayOut arranges each group. This order
 * matters: rows need the complete links, and LayOut needs the final rows and branch counts.
 */
using Tarvenor.Frame.StartupData;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.DivinePowers;

/// <summary>All powers, laid out as temples show them: each stands one row below the lowest power that it needs.</summary>
public sealed class DivinePowerTree
{
    const int MIDDLE = 1;

    readonly Dictionary<string, DivinePowerNode> m_divinePowersById = new(64);
    readonly Dictionary<UiDivinePowerGroup, List<DivinePowerNode>[]> m_groups = [];
    readonly Dictionary<UiTroopId, string> m_unlockingDivinePowers = [];
    readonly List<DivinePowerNode> m_path = [];

    public DivinePowerTree(StartupDataModel startupData)
    {
        // In this order, so that the powers of temples never need those of alliances.
        Add(startupData, startupData.GetTempleDivinePowers().Values);
        Add(startupData, startupData.GetAllianceDivinePowers().Values);
        foreach (var power in m_divinePowersById.Values) PutIntoRow(power);
        foreach (var group in m_divinePowersById.Values.GroupBy(power => power.Group)) m_groups[group.Key] = LayOut([.. group]);
    }

    /// <summary>In the order of the game's definitions.</summary>
    public IReadOnlyCollection<DivinePowerNode> All => m_divinePowersById.Values;

    public DivinePowerNode? Find(string? id) => id == null ? null : m_divinePowersById.GetValueOrDefault(id);
    public IReadOnlyList<IReadOnlyList<DivinePowerNode>> Rows(UiDivinePowerGroup group) => m_groups.GetValueOrDefault(group) ?? [];
    /// <summary>What has to be researched before the troop can be trained, or null.</summary>
    public string? GetUnlockingDivinePower(UiTroopId troop) => m_unlockingDivinePowers.GetValueOrDefault(troop);

    void Add(StartupDataModel startupData, IEnumerable<Resp.DivinePower> powers)
    {
        List<DivinePowerNode> added = [];
        foreach (var power in powers)
        {
            var node = new DivinePowerNode(power, UiEnumHelper.Convert(power.divinePowerGroup), startupData.GetDivinePowerTempleLevel(power.id));
            // The first power with an id stays; a later one gets no links and unlocks nothing.
            if (!m_divinePowersById.TryAdd(power.id, node)) continue;
            added.Add(node);
            // If several powers unlock the same troop, the last one added is kept.
            if (power.divinePowerType == Resp.DivinePowerType.DivinePowerType_UNLOCK && UiEnumHelper.IsTroopName(power.targetId))
                m_unlockingDivinePowers[UiEnumHelper.GetEnumForTroopName(power.targetId)] = power.id;
        }
        // Links wait until the nodes of this batch exist, so that a power may need one that is
        // defined after it.
        foreach (var node in added)
            for (int level = 0; level < node.Parents.Length; level++) Link(node, level);
    }

    /// <summary>What does not exist is not needed.</summary>
    void Link(DivinePowerNode node, int level)
    {
        foreach (var needed in node.Definition.levels[level].requirement)
        {
            // Needed levels count from 1 but are stored from 0: level 3 of a power with 5 levels
            // is stored as 2, while 0 and 6 are skipped.
            if (Find(needed.id) is not { } parent || needed.level < 1 || needed.level > parent.Parents.Length) continue;
            node.Parents[level].Add((parent, needed.level - 1));
            if (needed.level == 1) parent.Branches++;
        }
    }

    /// <summary>Powers that need each other end the search.</summary>
    int PutIntoRow(DivinePowerNode power)
    {
        // A row already known is returned at once. A power still on the path has row -1, so in a
        // circle it counts like no parent, and the recursion ends.
        if (power.Row >= 0 || m_path.Contains(power)) return power.Row;
        m_path.Add(power);
        // The parents of all levels count, not just those of the first. Without parents the row is
        // 1 + -1 = 0; with parents in rows 0 and 2 it is 3.
        power.Row = 1 + power.Parents.SelectMany(parents => parents).Select(parent => PutIntoRow(parent.Power)).DefaultIfEmpty(-1).Max();
        m_path.Remove(power);
        return power.Row;
    }

    static List<DivinePowerNode>[] LayOut(List<DivinePowerNode> powers)
    {
        // A row in which this group has no power stays as an empty list, so that the array index
        // equals Row.
        List<DivinePowerNode>[] rows = [.. Enumerable.Range(0, powers.Max(power => power.Row) + 1).Select(row => powers.FindAll(power => power.Row == row))];
        foreach (var row in rows)
        {
            // In a row of three or more, a fork changes places with the power at index 1: [fork,
            // b, c] becomes [b, fork, c].
            for (int i = 0; row.Count > 2 && i < row.Count; i++)
                if (row[i].IsFork) (row[MIDDLE], row[i]) = (row[i], row[MIDDLE]);
            // Numbered only now, because the swaps above move powers.
            for (int i = 0; i < row.Count; i++) row[i].IndexInRow = i;
        }
        return rows;
    }
}
