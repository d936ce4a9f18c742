namespace Tarvenor.Ui.Screens.Alliances.Members;

/// <summary>Sorts short lists of players: by rank, then power, then name.</summary>
public sealed class AlliancePlayerOrder : IComparer<IAlliancePlayerData>
{
    public static readonly AlliancePlayerOrder s_instance = new();

    public int Compare(IAlliancePlayerData? x, IAlliancePlayerData? y) =>
        y!.Rank != x!.Rank ? y.Rank.CompareTo(x.Rank)
        : y.Power != x.Power ? y.Power.CompareTo(x.Power)
        : string.CompareOrdinal(x.Name, y.Name);
}
