namespace Tarvenor.Ui.Screens.Affairs;

/// <summary>Sorts missions as the game's definitions number them.</summary>
public sealed class MissionComparer : IComparer<Resp.MissionData>
{
    public int Compare(Resp.MissionData? first, Resp.MissionData? second) => (first?.order ?? 0).CompareTo(second?.order ?? 0);
}
