namespace Tarvenor.Core;

/// <summary>Sorts the outcomes that reports tell of.</summary>
public static class ReportSummaryExtensions
{
    const int COUNT = 78;

    /// <summary>By the numbers of the outcomes.</summary>
    static readonly bool[]
        s_positive = Among("1-4 9-11 13-15 20 21 23-26 28 31-36 39 41 42 48 51 57-69 71-77"),
        s_attacks = Among("3 4 7-17 22-28 34 35 37 38 42 52 53 60-76"),
        s_cities = Among("1-8 13 22 23 29-33 36 37 39 40 48 49 52 54 56"),
        s_farmingGrounds = Among("9-12 14-21 28 38 53 55"),
        s_monsters = Among("24-27 34 35 42 70"),
        s_dungeons = Among("45 46"),
        s_allianceBuildings = Among("60-69 71-77");

    /// <summary>Good news for the reader.</summary>
    public static bool IsPositiveSummary(this Shr.ReportSummary summary) => Has(s_positive, summary);
    /// <summary>The reader was the one who went out.</summary>
    public static bool IsAttackSummary(this Shr.ReportSummary summary) => Has(s_attacks, summary);

    public static bool HasSurvivors(this Shr.ReportSummary summary) => summary is < Shr.ReportSummary.ReportSummary_FAILURE_ATTACKING_CITY_NO_SURVIVORS
        or > Shr.ReportSummary.ReportSummary_FAILURE_DEFENDING_FARMING_GROUND_NO_SURVIVORS;

    /// <summary>An alliance building is lost, as its owner or its invader reads it.</summary>
    public static bool IsAbDestroyedReport(this Shr.ReportSummary summary) => (int)summary is 71 or 72 or 75 or 76;
    /// <summary>The same, as its destroyer or its invader reads it.</summary>
    public static bool Is2ndPartyAllianceBuildingDestroyedReport(this Shr.ReportSummary summary) => (int)summary is >= 73 and <= 76;

    /// <summary>Where it happened.</summary>
    public static WmEntityType GetLocationType(this Shr.ReportSummary summary) =>
        Has(s_cities, summary) ? WmEntityType.City
        : Has(s_farmingGrounds, summary) ? WmEntityType.FarmingGround
        : Has(s_monsters, summary) ? WmEntityType.Monster
        : Has(s_dungeons, summary) ? WmEntityType.Dungeon
        : Has(s_allianceBuildings, summary) ? WmEntityType.AllianceBuilding
        : WmEntityType.None;

    static bool Has(bool[] among, Shr.ReportSummary summary) => (int)summary is >= 0 and < COUNT && among[(int)summary];

    static bool[] Among(string numbers)
    {
        var among = new bool[COUNT];
        foreach (string part in numbers.Split(' '))
        {
            string[] ends = part.Split('-');
            for (int i = int.Parse(ends[0]); i <= int.Parse(ends[^1]); i++) among[i] = true;
        }
        return among;
    }
}
