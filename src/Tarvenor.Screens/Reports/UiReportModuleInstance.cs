/*
 * Creates the modules of the current report, keeps track of them and destroys them together.
 * Modules of all kinds go through the generic `AddModule`, which gives them the `ReportId` of this
 * view, so that has to be set first. The breakdown methods queue the players and add the first
 * four at once; `OnFrame` goes on with up to four per frame until the queue is empty.
 */
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Screens.Reports.Modules;
using Tarvenor.Ui.Screens.Reports.Participants;

namespace Tarvenor.Ui.Screens.Reports;

/// <summary>The modules of one report, in a column.</summary>
public sealed class UiReportModuleInstance : UiReportView
{
    /// <summary>More per frame would cause a visible pause: a large rally has dozens of participants.</summary>
    const int PARTICIPANTS_PER_FRAME = 4;

    /// <summary>
    /// Buffers shared by all instances. The ids are copied into the queue before the filling method
    /// returns, so nothing relies on the buffers later.
    /// </summary>
    static List<UiPlayerInfo> s_firstSide = [], s_secondSide = [];

    readonly List<SceneObject> m_activeModuleList = [];
    readonly Queue<(long PlayerId, bool HasHeader)> m_waitingParticipants = [];

    [Authored] public UiReportModuleDefinitions m_moduleDefinitions;

    public T AddModule<T>(ModuleType type) where T : UiReportView
    {
        var module = (T)m_moduleDefinitions.CreateModule(type, SceneObject);
        // The module arrives inactive and is switched on only after it has its report. The root is
        // what gets activated and stored, because the view itself may sit deeper, and destroying
        // only that would leave its parents behind.
        var root = Root(module);
        m_activeModuleList.Add(root);
        module.ReportId = ReportId;
        root.SetActive(true);
        return module;
    }

    public void AddModule(ModuleType type) => AddModule<UiReportView>(type);

    public void RemoveAllModules()
    {
        foreach (var module in m_activeModuleList) Life.Destroy(module);
        m_activeModuleList.Clear();
        // Without this, `OnFrame` would add players who are still waiting to the next report.
        m_waitingParticipants.Clear();
    }

    /// <summary>Adds the list of gains, if there are any.</summary>
    public void AddResources()
    {
        // Resources take precedence: a report with both resources and items gets
        // `LootType.Resource`.
        var type = ReportData.GetResourceTypeCount(ReportId) > 0 ? LootType.Resource
            : ReportData.GetRewardTypeCount(ReportId) > 0 ? LootType.Item
            : LootType.None;
        // Shrine information is reason enough for the module, which then gets `LootType.None` if
        // there are no gains.
        if (type != LootType.None || ReportData.GetShrineInformation(ReportId, out _)) AddModule<UiReportResources>(ModuleType.Resources).SetType(type);
    }

    public void AddParticipant(long playerId, bool hasHeader, int guardianIndex = 0) => AddModule<UiReportParticipant>(ModuleType.Participant)
        .Initialize(ReportId, playerId, hasHeader, guardianIndex, ReportParticipantRole.Invalid);

    /// <summary>Adds the participants of both sides, each with its leader first.</summary>
    public void AddParticipantBreakdown(bool attackersFirst)
    {
        ReportData.GetPlayerInfos(ReportId, attackersFirst, ref s_firstSide);
        ReportData.GetPlayerInfos(ReportId, !attackersFirst, ref s_secondSide);
        AddParticipants(s_firstSide, isFirst: true);
        // If the first side is empty, the heading passes to the second one.
        AddParticipants(s_secondSide, isFirst: s_firstSide.Count == 0);
        AddWaitingParticipants();
    }

    /// <summary>Adds the player who was spied on.</summary>
    public void AddSpyParticipantsBreakdown()
    {
        ReportData.GetPlayerInfos(ReportId, attackers: false, ref s_firstSide);
        AddParticipants(s_firstSide, isFirst: true);
        AddWaitingParticipants();
    }

    protected override void OnFrame()
    {
        if (m_waitingParticipants.Count > 0) AddWaitingParticipants();
    }

    /// <summary>Only the first participant of the report has the heading.</summary>
    void AddParticipants(List<UiPlayerInfo> players, bool isFirst)
    {
        for (int i = 0; i < players.Count; i++) m_waitingParticipants.Enqueue((players[i].id, isFirst && i == 0));
    }

    void AddWaitingParticipants()
    {
        // The limit is tested before `TryDequeue`, so no player is taken out without being added:
        // ten players come in rounds of 4, 4 and 2.
        for (int i = 0; i < PARTICIPANTS_PER_FRAME && m_waitingParticipants.TryDequeue(out var next); i++) AddParticipant(next.PlayerId, next.HasHeader);
    }

    SceneObject Root(UiReportView module)
    {
        // Climbs to the object directly below this one. The module has to be a descendant of this
        // view, or the climb would run out of parents.
        var root = module.SceneObject;
        while (root.Transform.Parent != Transform) root = root.Transform.Parent!.SceneObject;
        return root;
    }
}
