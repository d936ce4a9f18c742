/*
 * Fills the parade ground with one section for each tier that has units, asking the troop data
 * anew at each content update. The tab on the injected view model decides whether siege units are
 * wanted, and a change there marks the list dirty, which leads to a refill. Troop and march events
 * are requested on the first frame.
 */
using Tarvenor.Ui.Data.Troops;
using Tarvenor.Ui.Hud.Actions;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Parades;

/// <summary>The units that fight in the chosen phase, in one section for each tier, the highest first.</summary>
public sealed class UiParadeTroopTierList : UiList
{
    const ParadeGroundTabType DEFAULT_PARADE_GROUND_TAB = ParadeGroundTabType.Main;

    readonly List<List<TroopInfoStruct>> m_troopInfo = [];

    [Inject] public UiParadeGroundViewModel ViewModel { get; set; }

    /// <summary>Shown instead of the list when there are no units.</summary>
    [Authored] public SceneObject m_noTroops;
    [Authored] public SceneObject m_noFortifications;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        bool isSiege = ViewModel.TabType == ParadeGroundTabType.Siege;
        Data.TroopDataProvider.GetAllTroopsInCitySortedByTypeStateAndTier(m_troopInfo, isSiege);
        BeginRefill();
        // Index 0 is the highest tier: of 5 groups, index 0 is headed 5 and index 4 is headed 1.
        // Empty groups are skipped but still counted, so the others keep their numbers.
        for (int i = 0; i < m_troopInfo.Count; i++)
            if (m_troopInfo[i].Count > 0) ((UiParadeTroopTierEntry)AddEntry()).Set(m_troopInfo.Count - i, m_troopInfo[i]);
        EndRefill();
        m_noTroops.SetActive(GetEntryCount() == 0 && !isSiege);
        m_noFortifications.SetActive(GetEntryCount() == 0 && isSiege);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.TroopData | UiLogicEventType.ExtendedMarchData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        ViewModel.OnDataChanged += OnViewModelChanged;
        // Replaces only `None`, so a tab that was chosen before stays.
        if (ViewModel.TabType == ParadeGroundTabType.None) ViewModel.TabType = DEFAULT_PARADE_GROUND_TAB;
    }

    protected override void RemoveListeners()
    {
        ViewModel.OnDataChanged -= OnViewModelChanged;
        base.RemoveListeners();
    }

    void OnViewModelChanged() => NotifyDirty();
}
