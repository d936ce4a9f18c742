using Tarvenor.Ui.Hud.Navigation;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Affairs;

/// The missions that the player has: first those whose reward waits, then the one that he is recommended. One of them is always chosen.
public sealed class UiMissionList : UiList
{
    readonly List<Resp.MissionData> m_missions = [];

    /// The player has chosen another one.
    public event Action? Chosen;

    public Resp.MissionData? ChosenMission => (GetSelectedEntry() as UiAffairsMissionsEntry)?.MissionData;

    /// Keeps the choice, if the mission is still there.
    public void Fill()
    {
        string? chosen = ChosenMission?.id, next = Data.MissionsDataProvider.GetNextGuidedMission(recommendedOnly: true)?.id;
        Data.MissionsDataProvider.GetAllActiveMissions(m_missions);
        BeginRefill();
        foreach (var mission in m_missions.Where(IsOffered).OrderBy(mission => UiAffairsMissionsEntry.IsDone(mission) ? 0 : mission.id == next ? 1 : 2))
            ((UiAffairsMissionsEntry)AddEntry()).Initialize(mission);
        EndRefill();
        SetSelectedEntry(Math.Max(0, m_activeEntryObjects.FindIndex(entry => ((UiAffairsMissionsEntry)entry).MissionData.id == chosen)), notify: false);
    }

    protected override void OnAfterSelectionChange(int old, int index) => Chosen?.Invoke();

    static bool IsOffered(Resp.MissionData mission) => UiAffairsMissionsEntry.IsDone(mission) || MissionPlaces.Exists(mission);
}
