/*
 * Fills the missions page from the data provider whenever one of its event types is updated.
 * `UpdateContent` first determines the recommended mission, then refills the lists of completed
 * and open missions, and finally hides the sections that stayed empty. After that it selects the
 * mission that another part of the UI has requested through `SelectionModel`. Claims from all rows
 * end in `HandleClaimClicked`.
 */
using Tarvenor.Model.Missions;
using Tarvenor.Services.Sounds;
using Tarvenor.Services.Trackers;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.Affairs;

/// <summary>The player's missions: those whose reward waits, the recommended one, and the others by kind.</summary>
public sealed class UiAffairsMissions : UiServerDrivenView
{
    const int MAX_COMPLETED_ENTRY_COUNT = 3;

    /// <summary>
    /// Shared by `FillCompleted` and `FillOpen`, which each read it right after the provider has
    /// filled it. Its content must not be relied on afterwards.
    /// </summary>
    readonly List<Resp.MissionData> m_buffer = new(4);
    Resp.MissionData? m_recommendedMission;

    [Inject] public MissionOrders Orders { get; set; }

    [Authored] public UiDialog m_dialog;
    [Authored] public SceneObject m_recommendedSection, m_completedSection, m_armySection, m_buildingSection, m_researchSection, m_huntSection;
    [Authored] public UiAffairsMissionsEntry m_recommendedMissionEntry;
    [Authored] public UiList m_completedMissions, m_armyMissions, m_buildingMissions, m_researchMissons, m_huntMissions;
    [Authored] public UiScrollToListObject m_scrollToListObject;

    /// <summary>
    /// The lists of open missions only. Completed and recommended missions are outside them, so
    /// `SetSelectedMission` does not find those.
    /// </summary>
    UiList[] KindLists => [m_armyMissions, m_buildingMissions, m_researchMissons, m_huntMissions];

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // Has to come before `FillOpen`, which leaves this mission out of the lists by kind.
        m_recommendedMission = Data.MissionsDataProvider.GetNextGuidedMission(recommendedOnly: true);
        if (m_recommendedMission != null) m_recommendedMissionEntry.Initialize(m_recommendedMission, isCompleted: false, HandleClaimClicked);
        FillCompleted();
        FillOpen();
        m_recommendedSection.SetActive(m_recommendedMission != null);
        // The counts are valid only after both fill methods have run.
        m_completedSection.SetActive(m_completedMissions.GetEntryCount() > 0);
        m_armySection.SetActive(m_armyMissions.GetEntryCount() > 0);
        m_buildingSection.SetActive(m_buildingMissions.GetEntryCount() > 0);
        m_researchSection.SetActive(m_researchMissons.GetEntryCount() > 0);
        m_huntSection.SetActive(m_huntMissions.GetEntryCount() > 0);
        ActionBar?.SelectedAction = UiActionButtonType.AffairsMissions;
        // The request is cleared only once its row is found. Otherwise it remains, and the next
        // update tries again.
        if (SetSelectedMission(SelectionModel.SelectedMissionId)) SelectionModel.SelectedMissionId = "";
    }

    /// <summary>Marks the mission's row and scrolls to it. Returns false if no list holds the mission.</summary>
    public bool SetSelectedMission(string? missionId)
    {
        if (string.IsNullOrEmpty(missionId)) return false;
        // Each list keeps its own selection, so all are reset before one row is marked. If the
        // mission is not found, nothing stays selected.
        foreach (var list in KindLists) list.SetSelectedEntry(-1, notify: false);
        foreach (var list in KindLists)
        {
            for (int i = 0; i < list.GetEntryCount(); i++)
            {
                var entry = (UiAffairsMissionsEntry)list.GetEntry(i)!;
                if (entry.MissionData.id != missionId) continue;
                list.SetSelectedEntry(i, notify: false);
                m_scrollToListObject.ScrollTo(entry.SceneObject.Rect!);
                return true;
            }
        }
        return false;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.MissionsData | UiLogicEventType.BuildingData | UiLogicEventType.DivinePowersData | UiLogicEventType.TroopData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        m_dialog.SetTopBarTitle("base.title.AffairsMissions", localize: true);
        m_dialog.ClearTopBarCustomResources();
        LuminaAnswers.LogAffairsViewTab("affairs");
    }

    void FillCompleted()
    {
        Data.MissionsDataProvider.GetCompletedMissons(m_buffer);
        m_completedMissions.BeginRefill();
        // Further completed missions get no row until one of these has been claimed, since
        // `FillOpen` skips them too.
        foreach (var mission in m_buffer.Take(MAX_COMPLETED_ENTRY_COUNT)) Add(m_completedMissions, mission, isCompleted: true);
        m_completedMissions.EndRefill();
    }

    void FillOpen()
    {
        Data.MissionsDataProvider.GetAllActiveMissions(m_buffer);
        foreach (var list in KindLists) list.BeginRefill();
        foreach (var mission in m_buffer)
        {
            // Without this check, the recommended mission would appear twice, and completed ones
            // would show up among the open ones.
            if (mission.id == m_recommendedMission?.id || Data.MissionsDataProvider.GetState(mission.id) != UiMissionState.Open) continue;
            if (ListOf(mission) is { } list) Add(list, mission, isCompleted: false);
        }
        foreach (var list in KindLists) list.EndRefill();
    }

    /// <summary>
    /// Null for any other type, and `FillOpen` then adds no row for the mission.
    /// </summary>
    UiList? ListOf(Resp.MissionData mission) => Data.MissionsDataProvider.GetType(mission) switch
    {
        UiMissionType.Build => m_buildingMissions,
        UiMissionType.Research => m_researchMissons,
        UiMissionType.Train => m_armyMissions,
        UiMissionType.Hunt => m_huntMissions,
        _ => null,
    };

    void Add(UiList list, Resp.MissionData mission, bool isCompleted) =>
        ((UiAffairsMissionsEntry)list.AddEntry()).Initialize(mission, isCompleted, HandleClaimClicked);

    /// <summary>By the time the answer comes, the row may show another mission.</summary>
    bool HandleClaimClicked(UiAffairsMissionsEntry entry)
    {
        // Kept in a local variable, because the entry may be initialized with another mission
        // before the answer arrives. The sound plays in any case, but the rewards fly to the
        // inventory only if the view is still active and the row still shows this mission.
        var mission = entry.MissionData;
        return Orders.Claim(mission.id, () =>
        {
            GameSounds.Play(GameSound.Reward);
            if (IsActiveAndEnabled && entry.MissionData == mission) entry.m_rewards.AnimateToInventory(ItemAnimator);
        });
    }
}
