/*
 * Keeps the alliance layer of the map in step with the toggle and the server's data. A change of
 * either runs UpdateAllianceMarkers, which returns all markers to a pool, sets up the citadel and,
 * if the toggle is on, takes a marker for each ally. Members without valid coordinates stay hidden
 * until Locate gets an answer. OnUpdate then decides in each frame which names can be read. The
 * player's own marker belongs to StrategicMapPlayerView and is reached through ControllerData, so
 * it never enters the pool.
 */
using Tarvenor.Core;
using Tarvenor.Model.Alliances;
using Tarvenor.Net;
using Tarvenor.WorldMap.Data;
using static Tarvenor.Ui.Screens.StrategicMaps.StrategicMapPlayerMarker;

namespace Tarvenor.Ui.Screens.StrategicMaps;

/// <summary>Marks the citadel and the members of the player's alliance, anew for every answer of the server.</summary>
public sealed class StrategicMapAllianceView : BaseStrategicMapView
{
    /// <summary>
    /// The order matters: of two overlapping names, OnUpdate keeps the one that comes first here.
    /// </summary>
    readonly List<StrategicMapPlayerMarker> m_usedMarkers = [];
    readonly Stack<StrategicMapPlayerMarker> m_markerPool = [];
    /// <summary>The areas of the visible names.</summary>
    readonly List<Rect> m_names = [];

    [Authored] public StrategicMapUiToogle m_allianceToggle;
    [Authored] public Transform m_allianceMembersMarkerParent, m_allianceLeaderMarkerParent;
    [Authored] public StrategicMapCitadelMarker m_citadelMarker;

    /// <summary>Its sign lies above all members.</summary>
    StrategicMapPlayerMarker? m_leader;
    bool m_showAlliance;
    /// <summary>Counts the rebuilds, so that a late answer does not move a marker that serves another member by now.</summary>
    int m_generation;

    [Inject] public AlliancesDataModelChangedSignal AlliancesDataModelChangedSignal { get; set; }
    [Inject] public StrategicMapModelUpdatedSignal StrategicMapModelUpdatedSignal { get; set; }
    [Inject] public IDynamicMapDataService DynamicMapDataService { get; set; }
    [Inject] public AnswerWatch AnswerWatch { get; set; }

    public override void InitMarkers()
    {
        AlliancesDataModelChangedSignal.AddListener(CheckAllianceFloater);
        StrategicMapModelUpdatedSignal.AddListener(UpdateAllianceMarkers);
        // The signal tells only of changes, so the present membership is applied once by hand.
        CheckAllianceFloater();
        m_allianceToggle.Initialize(OnToggleAlliances);
    }

    /// <summary>Hides the names that would cover others or lie below the leader's sign, because allies often live close together.
    /// They appear when the map is enlarged.</summary>
    public override bool OnUpdate()
    {
        m_names.Clear();
        // The player's own name is entered first, so an ally's name that overlaps it gives way.
        if (ControllerData.PlayerCityMarker is { } own) m_names.Add(own.NameArea);
        foreach (var marker in m_usedMarkers)
        {
            var area = marker.NameArea;
            // The leader's name is not tested against the leader's own sign, but it must still be
            // clear of the names before it.
            bool isFree = IsFree(area) && (m_leader == null || m_leader == marker || !m_leader.SignArea.Overlaps(area));
            marker.m_label.Alpha = isFree ? 1 : 0;
            // A hidden name takes no space: if A overlaps B and B overlaps C, but A and C are
            // apart, A and C are shown.
            if (isFree) m_names.Add(area);
        }
        return false;
    }

    protected override void PreDestruct()
    {
        // Answers still under way must not touch markers after the view is gone.
        m_generation++;
        AlliancesDataModelChangedSignal.RemoveListener(CheckAllianceFloater);
        StrategicMapModelUpdatedSignal.RemoveListener(UpdateAllianceMarkers);
    }

    void CheckAllianceFloater() => m_allianceToggle.SceneObject.SetActive(Data.AllianceDataProvider.IsPartOfAlliance());

    void OnToggleAlliances(bool show)
    {
        m_showAlliance = show;
        UpdateAllianceMarkers();
    }

    void UpdateAllianceMarkers()
    {
        ReleaseMarkers();
        SetupCitadel();
        if (!m_showAlliance) return;
        foreach (var member in Data.StrategicMapDataProvider.AllianceMembers)
        {
            // The player is in the member list too; his existing marker is refreshed with the tag
            // and rank from there instead of getting a second one.
            if (member.m_playerInfo.id == Data.PlayerDataProvider.GetId()) ControllerData.PlayerCityMarker?.Show(member.m_playerInfo, MarkerType.Player);
            else AddMember(member);
        }
    }

    bool IsFree(Rect area)
    {
        foreach (var name in m_names)
            if (name.Overlaps(area)) return false;
        return true;
    }

    void ReleaseMarkers()
    {
        m_generation++;
        foreach (var marker in m_usedMarkers)
        {
            marker.SceneObject.SetActive(false);
            m_markerPool.Push(marker);
        }
        m_usedMarkers.Clear();
        // The leader's marker is in the pool now and may serve an ordinary member next.
        m_leader = null;
    }

    void SetupCitadel()
    {
        var citadel = Data.StrategicMapDataProvider.AllianceBuildings.FirstOrDefault(building => building.Type == AllianceBuildingType.Citadel);
        // Without a citadel the search yields the default value. Comparing with it as well keeps
        // that from passing as a citadel, even if Citadel were the enum's zero value.
        var exists = citadel.Type == AllianceBuildingType.Citadel && citadel != default;
        m_citadelMarker.SceneObject.SetActive(exists && m_showAlliance);
        if (exists) Place(m_citadelMarker, citadel.Coordinates);
    }

    void AddMember(AllianceMemberData member)
    {
        bool isLeader = member.m_playerInfo.allianceRank == UiAllianceRank.Leader;
        var parent = isLeader ? m_allianceLeaderMarkerParent : m_allianceMembersMarkerParent;
        var marker = m_markerPool.Count > 0 ? m_markerPool.Pop() : Copy(ControllerData.m_playerMarkerTemplate, parent);
        m_usedMarkers.Add(marker);
        if (isLeader) m_leader = marker;
        // A pooled marker may still hang under the other parent, for example after serving as the
        // leader's.
        marker.Transform.SetParent(parent, keepWorld: false);
        marker.Show(member.m_playerInfo, MarkerType.AllianceMember);
        ShowAt(marker, member.m_coordinates);
        // ShowAt has just hidden this marker; the answer calls ShowAt again with the city's tile
        // and so reveals it.
        if (IntVector2.IsInvalid(member.m_coordinates)) Locate(marker, member.m_playerInfo.id);
    }

    void ShowAt(StrategicMapPlayerMarker marker, IntVector2 tile)
    {
        marker.SceneObject.SetActive(!IntVector2.IsInvalid(tile));
        Place(marker, tile);
        // This must follow Place, which sets the anchors that the sorting reads.
        PutAboveThoseInTheSouth(marker.Transform);
    }

    /// <summary>A name hangs below its sign, so only signs farther south could cover it.</summary>
    static void PutAboveThoseInTheSouth(Transform marker)
    {
        var siblings = Enumerable.Range(0, marker.Parent!.ChildCount).Select(marker.Parent.Child);
        // The number of siblings farther south is the marker's index. With siblings at 0.2 and
        // 0.5, a marker at 0.4 gets index 1 and lies between them.
        marker.SiblingIndex = siblings.Count(other => other != marker && NorthOf(other) < NorthOf(marker));

        static float NorthOf(Transform marker) => marker.SceneObject.Rect!.AnchorMin.Y;
    }

    void Locate(StrategicMapPlayerMarker marker, int playerId)
    {
        // Remembers the rebuild that asked: if the toggle is switched meanwhile, the numbers
        // differ and OnAnswer drops the answer.
        var generation = m_generation;
        AnswerWatch.Run<Resp.PlaceableCoordinates>("map", () => DynamicMapDataService.PlayerCoordinates(playerId), OnAnswer, static _ => { });

        void OnAnswer(Resp.PlaceableCoordinates? answer)
        {
            if (generation == m_generation && answer?.coordinates is { } city) ShowAt(marker, new(city.x, city.y));
        }
    }
}
