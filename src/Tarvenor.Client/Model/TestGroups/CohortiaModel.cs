/*
 * Maps each test name to the player's group in it; a new answer replaces the whole map.
 */
using Tarvenor.Frame;

namespace Tarvenor.Model.TestGroups;

/// <summary>The player's test groups. There are none before the first answer.</summary>
public sealed class CohortiaModel : TvModel
{
    readonly Dictionary<string, string> m_cohortiaTestGroups = [];

    public void Update(Resp.CohortiaTestGroups groups)
    {
        m_cohortiaTestGroups.Clear();
        foreach (var group in groups.testGroups) Records.AddOnce(this, m_cohortiaTestGroups, group.test, group.group);
        // Comes last, because the response is given up for recycling once its strings are stored.
        RecycleResponseObject(groups);
    }

    /// <summary>
    /// A test without an entry yields null, which equals no group name.
    /// </summary>
    public bool IsPlayerInGroupForTest(string test, string group) => m_cohortiaTestGroups.GetValueOrDefault(test) == group;
}
