/*
 * Builds one tab for each type in s_types and keeps the equipment tab's availability in step with
 * the selected guardian. Two signals, one for another selection and one for changed guardian data,
 * both end in SetEquipmentTabState, which reads the guardian's state and disables or enables the
 * tab. Selecting a tab here notifies its entry, which then switches the content.
 */
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>The tabs of the guardian dialog. Only a guardian that is free can wear equipment.</summary>
public sealed class UiGuardianTabsList : UiTabList
{
    /// <summary>
    /// Gives both the order and the number of the tabs, as Fill and GetLength read the same array.
    /// </summary>
    static readonly UiGuardianTabType[] s_types = [UiGuardianTabType.Info, UiGuardianTabType.Skills, UiGuardianTabType.Equipment];

    [Inject] public UiSelectedGuardianChangedSignal GuardianChangedSignal { get; set; }
    [Inject] public GuardiansModelChangedSignal GuardiansModelChangedSignal { get; set; }

    public override void PostConstruct()
    {
        base.PostConstruct();
        GuardianChangedSignal.AddListener(SetEquipmentTabState);
        GuardiansModelChangedSignal.AddListener(OnGuardiansChanged);
    }

    /// <summary>Does nothing for a type without a tab.</summary>
    public void SetTab(UiGuardianTabType type)
    {
        // The deselection comes before the lookup, so it happens even if the type has no tab.
        DeselectAllEntries();
        if (GetEntry(type) is { } entry) SetSelectedEntry(entry.Index, notify: true);
    }

    /// <summary>Switches to another tab before the equipment tab is disabled.</summary>
    public void SetEquipmentTabState(UniqueGuardianStruct guardian)
    {
        // A signal can arrive before the tabs exist. OnFirstFrame sets the state again, so nothing
        // is lost by leaving here.
        if (GetEntryCount() == 0) return;
        var state = Data.GuardianDataProvider.GetState(Data.GuardianDataProvider.GetUniqueId(guardian));
        bool enabled = state is UiGuardianState.Summoned or UiGuardianState.Released;
        if (!enabled && IsTabSelected(UiGuardianTabType.Equipment)) SetTab(UiGuardianTabType.Info);
        SetTabEnabled(UiGuardianTabType.Equipment, enabled);
    }

    public void SetTabEnabled(UiGuardianTabType type, bool enabled) => GetEntry(type)?.Disabled = !enabled;
    /// <summary>
    /// A type without a tab counts as not disabled, so UiGuardianTabs still shows its content.
    /// </summary>
    public bool IsTabDisabled(UiGuardianTabType type) => GetEntry(type) is { Disabled: true };
    public bool IsTabSelected(UiGuardianTabType type) => GetEntry(type) is { Selected: true };
    public UiGuardianTabsListEntry? GetEntry(UiGuardianTabType type) =>
        m_activeEntryObjects.Find(entry => ((UiGuardianTabsListEntry)entry).GetTabType() == type) as UiGuardianTabsListEntry;

    protected override int GetLength() => s_types.Length;

    protected override void Fill()
    {
        foreach (var type in s_types)
        {
            var tab = (UiGuardianTabsListEntry)AddEntry();
            tab.m_type = type;
            // The name of the enum member is part of the key: Info reads
            // "base.guardians.tab_Info". Renaming a member therefore needs a new key.
            tab.m_text.Text = UiTextTools.Localize($"base.guardians.tab_{type}");
        }
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        OnGuardiansChanged();
    }

    protected override void PreDestruct()
    {
        GuardianChangedSignal.RemoveListener(SetEquipmentTabState);
        GuardiansModelChangedSignal.RemoveListener(OnGuardiansChanged);
        base.PreDestruct();
    }

    void OnGuardiansChanged() => SetEquipmentTabState(SelectionModel.SelectedGuardian);
}
