/*
 * Keeps a list of modifiers in step with the selected guardian. A change of the selection or of
 * guardian and gear data leads to UpdateContent, which clears the list, asks the view model for
 * the modifiers that pass the three filters, and lets the subclass turn them into entries.
 */
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>The bonuses of the selected guardian, from its skills and its gear.</summary>
public abstract class UiBaseModifierList : UiPooledList
{
    [Inject] public UiModifierListViewModel ViewModel { get; set; }
    [Inject] public UiSelectedGuardianChangedSignal SelectedGuardianChangedSignal { get; set; }

    [Authored] public bool m_showOnlyUnlocked;
    [Authored] public bool m_showCitySkills = true, m_showBattleSkills = true;
    [Authored] public ScrollView? m_scrollRect;
    /// <summary>Animates the list after each change.</summary>
    [Authored] public ShrinkIntoPlace? m_scaleWhenChanged;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // The list is rebuilt from nothing at each update, so the old entries must go first or
        // they would stay beside the new ones.
        RemoveAllEntries(setInactive: false);
        var guardian = SelectionModel.SelectedGuardian;
        // Without a selected guardian the subclass gets an empty list, and the panel ends up
        // empty.
        CreateModifierEntries(guardian.IsNull ? [] : ViewModel.GetModifiers(guardian.m_guardianId!, Data.GuardianDataProvider.GetUniqueId(guardian),
            m_showOnlyUnlocked, m_showCitySkills, m_showBattleSkills));
        m_scaleWhenChanged?.Play();
    }

    /// <summary>
    /// Called after the old entries are removed; it only has to add one entry for each row it
    /// wants.
    /// </summary>
    protected abstract void CreateModifierEntries(List<ModifierData> modifiers);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.GuardianData | UiLogicEventType.GuardianGearData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        SelectedGuardianChangedSignal.AddListener(OnSelectedGuardianChanged);
    }

    protected override void RemoveListeners()
    {
        SelectedGuardianChangedSignal.RemoveListener(OnSelectedGuardianChanged);
        base.RemoveListeners();
    }

    void OnSelectedGuardianChanged(UniqueGuardianStruct guardian)
    {
        // 1 is the top, so another guardian is shown from its first bonus. UpdateContent leaves
        // the position alone, so new data for the same guardian does not make the list jump.
        m_scrollRect?.VerticalPosition = 1;
        NotifyDirty();
    }
}
