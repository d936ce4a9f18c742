/*
 * Reads from the model which piece the guardian wears in one slot and whether the slot is locked,
 * and keeps both for the click. A click sends the inspect signal, and the slot hears that signal
 * itself and lights its border, just as it does when the signal comes from elsewhere. GearFlights
 * uses the stored piece to find the slot that a flight starts from, and hides the piece meanwhile;
 * the next UpdateContent shows the model's state again.
 */
using Tarvenor.Model.Gear;
using Tarvenor.Model.Gear.ScreenSignals;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Screens.Gear;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Equipments;

/// <summary>A slot of the selected guardian. A click inspects the worn piece, or explains how to open a locked slot.</summary>
public sealed class GuardianGearSlot : UiSelectedGuardianInfo
{
    /// <summary>
    /// Both values are set by UpdateContent and read on a click, so the overlay names the level on
    /// which the displayed lock is based.
    /// </summary>
    bool m_isLocked;
    int m_unlockLevel;

    [Inject] public GuardianGearPopupClosedSignal PopupClosedSignal { get; set; }
    [Inject] public GuardianGearInspectSignal InspectSignal { get; set; }
    [Inject] public GuardianGearCompareSignal CompareSignal { get; set; }
    [Inject] public GuardianGearSlotDisplaySelectionDecorationsSignal DisplayDecorationsSignal { get; set; }
    [Inject] public GuardianGearSlotHideDecorationsSignal HideDecorationsSignal { get; set; }

    [Authored] public UiGuardianGearSlot m_slot;
    [Authored] public UiIcon m_emptyIcon;
    [Authored] public GearHeaderComponent m_gearHeader;
    [Authored] public UiStyleSwitcher m_lockedStyleSwitcher;
    /// <summary>The frame of the slot whose piece is open in the inspector.</summary>
    [Authored] public SceneObject m_selectedBorder;
    [Authored] public UiButton m_selectButton;
    [Authored] public UiGuardianGearSlotLockedOverlay m_lockedOverlay;

    public UiGuardianGearSlot Slot => m_slot;
    /// <summary>The worn piece, or null if the slot is empty.</summary>
    public GuardianGear? GuardianGear { get; private set; }

    /// <summary>
    /// The slot is shown in every state, also empty or locked.
    /// </summary>
    public override bool ShouldShow() => true;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        var gear = Data.GuardianGearDataProvider;
        GuardianGear = gear.GetEquippedGearForSlot(UniqueId, m_slot);
        m_unlockLevel = gear.GetSlotUnlockLevel(m_slot);
        // A slot that opens at level 20 is locked at 19 and open at 20.
        m_isLocked = Guardians.GetLevel(UniqueId) < m_unlockLevel;
        if (GuardianGear is { } worn)
            m_gearHeader.UpdateContent(worn.GuardianId, gear.GetGuardianGearDefinition(worn.DefinitionId)!, m_isLocked, showBoundState: false);
        else m_emptyIcon.SetCraftingBookSlot(m_slot);
        // Switching the header on again also ends SetGearTemporarilyInvisible. If the piece has
        // left the slot by then, the empty icon takes its place.
        m_gearHeader.SceneObject.SetActive(GuardianGear != null);
        m_emptyIcon.SceneObject.SetActive(GuardianGear == null);
        m_lockedStyleSwitcher.Selected = m_isLocked;
        base.UpdateContent(updateType);
    }

    /// <summary>Hides the piece while it flies away, until the next refresh.</summary>
    public void SetGearTemporarilyInvisible() => m_gearHeader.SceneObject.SetActive(false);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_selectButton.SetClickCallback(OnClicked);
        // Guardian data can change the lock through the level, and gear data the worn piece.
        UpdateEventType(UiLogicEventType.GuardianData | UiLogicEventType.GuardianGearData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        InspectSignal.AddListener(OnInspected);
        CompareSignal.AddListener(OnCompared);
        PopupClosedSignal.AddListener(OnPopupClosed);
        DisplayDecorationsSignal.AddListener(OnDisplayDecorations);
        HideDecorationsSignal.AddListener(HideDecorations);
        // Signals sent while the slot was not listening are lost, so a border left over from then
        // is cleared here.
        HideDecorations();
    }

    protected override void RemoveListeners()
    {
        HideDecorationsSignal.RemoveListener(HideDecorations);
        DisplayDecorationsSignal.RemoveListener(OnDisplayDecorations);
        PopupClosedSignal.RemoveListener(OnPopupClosed);
        CompareSignal.RemoveListener(OnCompared);
        InspectSignal.RemoveListener(OnInspected);
        base.RemoveListeners();
    }

    bool OnClicked(UiButton button)
    {
        // A worn piece comes before the lock, so it can be inspected even in a locked slot. An
        // open, empty slot does nothing and returns false.
        if (GuardianGear is { } worn) InspectSignal.Dispatch(worn);
        else if (m_isLocked) m_lockedOverlay.Show(m_unlockLevel, m_slot);
        return GuardianGear != null || m_isLocked;
    }

    void DisplaySelectionDecorations(bool isShown) => m_selectedBorder.SetActive(isShown);
    void HideDecorations() => DisplaySelectionDecorations(false);
    /// <summary>
    /// In a comparison the inspected piece comes from the list, so no slot keeps its frame.
    /// </summary>
    void OnCompared(GuardianGear piece, GuardianGear worn) => HideDecorations();
    void OnPopupClosed(long uniqueId) => HideDecorations();

    void OnInspected(GuardianGear piece)
    {
        // Each listening slot receives the signal, and the one that holds the piece lights up.
        // Other slots are left as they are; borders go out through the hide, compare and closed
        // signals.
        if (piece.HasSameUniqueId(GuardianGear)) DisplaySelectionDecorations(true);
    }

    void OnDisplayDecorations(GuardianGear piece, bool isShown)
    {
        // Unlike an inspection, this signal can also switch the border off, again just for the
        // slot that holds the piece.
        if (piece.HasSameUniqueId(GuardianGear)) DisplaySelectionDecorations(isShown);
    }
}
