/*
 * Fills a panel with one piece, or with two side by side, and turns its buttons into signals.
 * InspectGear and CompareGear, called by signals, first set the compared piece and the worn flag,
 * then call Show, which reads both, and then add the ratings. Equipping an unbound piece leads to
 * the binding overlay; otherwise the equip or unequip signal goes out and the popup closes.
 * ClosePopup is the common way out for buttons, signals and the removal of listeners, and tells
 * the list and the slots that the selection has ended.
 */
using Tarvenor.Model.Gear;
using Tarvenor.Model.Gear.ScreenSignals;
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Gear;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Equipments;

/// <summary>Shows a piece of gear, beside the one that it would replace, and offers to equip, unequip or salvage it.</summary>
public sealed class GuardianGearInspectorView : GearPopup
{
    const float WIDTH = 560, WIDTH_TO_COMPARE = 960;

    /// <summary>
    /// The inspected piece is set by Show and cleared on closing, so the button handlers do nothing
    /// without one. The compared piece is null when a piece is shown alone.
    /// </summary>
    GuardianGear? m_inspectedGear, m_comparedGear;
    bool m_isWorn;

    [Inject] public GuardianGearPopupClosedSignal PopupClosedSignal { get; set; }
    [Inject] public GuardianGearInspectSignal InspectSignal { get; set; }
    [Inject] public GuardianGearCompareSignal CompareSignal { get; set; }
    [Inject] public CloseGuardianGearPopupSignal CloseGuardianGearPopupSignal { get; set; }
    [Inject] public UiSelectedGuardianChangedSignal SelectedGuardianChangedSignal { get; set; }
    [Inject] public GuardianGearEquipSignal EquipSignal { get; set; }
    [Inject] public GuardianGearUnequipSignal UnequipSignal { get; set; }
    [Inject] public GuardianGearBreakAnimationsSignal BreakAnimationsSignal { get; set; }

    [Authored] public LayoutElement m_panelSize;
    [Authored] public SceneObject m_comparedWrap;
    [Authored] public GearInfoComponent m_inspectedInfo, m_comparedInfo;
    [Authored] public Text m_equipLabel, m_statusLabel, m_cannotEquipText;
    [Authored] public UiButton m_closeButton, m_equipButton, m_salvageButton;
    [Authored] public UiBindGearOverlay m_bindOverlay;
    [Authored] public UiSalvageGearOverlay m_salvageOverlay;

    public void InspectGear(GuardianGear piece)
    {
        // Must be cleared before Show, which takes the width and the second half of the panel from
        // it.
        m_comparedGear = null;
        m_isWorn = Data.GuardianGearDataProvider.IsGearEquipped(piece.GuardianId, piece.UniqueId);
        Show(piece);
        // The neutral ratings replace those of an earlier comparison, one for each modifier of the
        // piece.
        m_inspectedInfo.SetPowerRating(UIRating.Neutral);
        m_inspectedInfo.SetModifierRatings([.. piece.Modifiers.Select(_ => UIRating.Neutral)]);
    }

    public void CompareGear(GuardianGear piece, GuardianGear worn)
    {
        m_comparedGear = worn;
        // A piece to compare comes from the list of unequipped gear, so the button offers to equip
        // it.
        m_isWorn = false;
        Show(piece);
        // Fills the compared half as well. Without both definitions there is nothing to rate, and
        // the method ends with the panel as Show left it.
        if (SetGearInfo(worn, m_comparedInfo) is not { } wornPlan || PlanOf(piece) is not { } plan) return;
        m_inspectedInfo.SetPowerRating(GearRatings.Compare(plan.EquipPower, wornPlan.EquipPower));
        // The ratings keep the order of the piece's modifiers. One that the worn piece has no
        // counterpart for is rated neutral.
        m_inspectedInfo.SetModifierRatings([.. piece.Modifiers.Select(modifier => Rate(modifier, worn))]);
    }

    /// <summary>Also closes the popups that were opened from the inspector.</summary>
    public override bool ClosePopup()
    {
        // If an overlay was open, the panel closes with it and the call counts as a success
        // whatever the panel's own state. If nothing was open, it returns false and sends no
        // signal.
        if (m_bindOverlay.ClosePopup() || m_salvageOverlay.ClosePopup()) base.ClosePopup();
        else if (!base.ClosePopup()) return false;
        // The field is cleared right after, so a second call does not announce the same piece
        // again.
        if (m_inspectedGear is { } piece) PopupClosedSignal.Dispatch(piece.UniqueId);
        m_inspectedGear = null;
        return true;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_closeButton.SetClickCallback(_ => ClosePopup());
        m_equipButton.SetClickCallback(OnEquipButtonClicked);
        m_salvageButton.SetClickCallback(OnSalvageButtonClicked);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        InspectSignal.AddListener(InspectGear);
        CompareSignal.AddListener(CompareGear);
        CloseGuardianGearPopupSignal.AddListener(OnMustClose);
        SelectedGuardianChangedSignal.AddListener(OnGuardianChanged);
    }

    protected override void RemoveListeners()
    {
        SelectedGuardianChangedSignal.RemoveListener(OnGuardianChanged);
        CloseGuardianGearPopupSignal.RemoveListener(OnMustClose);
        CompareSignal.RemoveListener(CompareGear);
        InspectSignal.RemoveListener(InspectGear);
        // The base class calls ClosePopup, which is overridden here, so an open popup still sends
        // its closed signal while the tab shuts down.
        base.RemoveListeners();
    }

    void Show(GuardianGear piece)
    {
        // Without a definition the popup is not opened, and the piece inspected before stays in
        // the field.
        if (SetGearInfo(piece, m_inspectedInfo) is not { } plan) return;
        m_inspectedGear = piece;
        m_comparedWrap.SetActive(m_comparedGear != null);
        m_panelSize.MinWidth = m_panelSize.PreferredWidth = m_comparedGear != null ? WIDTH_TO_COMPARE : WIDTH;
        int needed = Data.GuardianGearDataProvider.GetLevelToWear(plan);
        // With a guardian of level 12, a piece for level 15 disables the button and shows the
        // needed level. A worn piece is exempt, so it can be taken off at any level.
        bool isTooHigh = !m_isWorn && SelectedGuardian.Level < needed;
        m_equipLabel.Value = UiTextTools.Localize(m_isWorn ? "base.guardians.unequip" : "base.guardians.equip");
        m_statusLabel.Value = UiTextTools.Localize(m_isWorn ? "base.guardians.equipped" : "base.guardians.selected");
        m_cannotEquipText.Value = UiTextTools.Fill("base.guardian_gear.needs_level", needed);
        m_cannotEquipText.SceneObject.SetActive(isTooHigh);
        m_equipButton.SetEnabled(!isTooHigh);
        // Both buttons share the key of the piece, the same one by which GearFlights finds out
        // whether an order is pending.
        m_equipButton.SetOrder(GearOrders.KeyOf(piece));
        m_salvageButton.SetOrder(GearOrders.KeyOf(piece));
        Open();
    }

    static GuardianGearDefinitionData? SetGearInfo(GuardianGear piece, GearInfoComponent info)
    {
        var plan = PlanOf(piece);
        if (plan != null) info.UpdateContent(piece.Modifiers, piece.GuardianId, plan, showBoundState: true);
        return plan;
    }

    /// <summary>Compares the relative values, also for absolute bonuses.</summary>
    static UIRating Rate(GuardianGearModifier modifier, GuardianGear worn) =>
        Array.Find(worn.Modifiers, modifier.HasSameTarget) is { } other ? GearRatings.Compare(modifier.Factor, other.Factor) : UIRating.Neutral;

    bool OnEquipButtonClicked(UiButton button)
    {
        if (m_inspectedGear is not { } piece) return false;
        // A guardian id of 0 means unbound. The overlay takes over from here and the inspector
        // stays open behind it.
        if (!m_isWorn && piece.GuardianId == 0)
        {
            m_bindOverlay.Show(piece, m_comparedGear);
            return true;
        }
        // Flights in progress are ended before the new order can start one of its own.
        BreakAnimationsSignal.Dispatch();
        if (m_isWorn) UnequipSignal.Dispatch(piece);
        else EquipSignal.Dispatch(piece, piece.GuardianId);
        return ClosePopup();
    }

    bool OnSalvageButtonClicked(UiButton button)
    {
        if (m_inspectedGear is not { } piece) return false;
        // The overlay receives the closing as a callback, so the inspector remains open after this
        // click.
        m_salvageOverlay.Show(piece, closeInspector: () =>
        {
            if (piece.HasSameUniqueId(m_inspectedGear)) ClosePopup();       // by the time of the answer, another piece may be shown
        });
        return true;
    }

    void OnMustClose() => ClosePopup();
    void OnGuardianChanged(UniqueGuardianStruct guardian) => ClosePopup();

    static GuardianGearDefinitionData? PlanOf(GuardianGear piece) => Data.GuardianGearDataProvider.GetGuardianGearDefinition(piece.DefinitionId);
}
