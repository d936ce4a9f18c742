/*
 * Draws the defending army's numbers for the siege or the main phase and opens a popup that
 * explains the number clicked. The numbers live in the shared view model, which recalculates them
 * when this view starts to listen and when an update carries one of the events in `CHANGES`; other
 * updates read what is stored. `UpdateContent` switches the phase's objects and hands each stat to
 * `Show`, which picks the value by popup type. A click passes the popup type and the resolved
 * target on through one reused context object.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Pictures;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Actions;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.ProgressBars;
using static Tarvenor.Ui.Screens.Parades.ParadeGroundPopupContext;

namespace Tarvenor.Ui.Screens.Parades;

/// <summary>The numbers of the defending army in the chosen phase.</summary>
public sealed class UiArmyStats : UiParadeGroundView
{
    const string LOCA_DEFENDING_FORTIFICATION_SIZE = "base.parade.defending_fortification_size";
    const string LOCA_DEFENDING_ARMY_SIZE = "base.parade.defending_army_size";
    /// <summary>
    /// The events that make the stored numbers out of date. `OnFirstFrame` subscribes to the same
    /// set that `UpdateContent` tests, so the two cannot drift apart.
    /// </summary>
    const UiLogicEventType CHANGES =
        UiLogicEventType.TroopData | UiLogicEventType.GuardianData | UiLogicEventType.ModifiersData | UiLogicEventType.BuildingData;

    static readonly Dictionary<UiModifierTarget, string> s_protectionKeys = new()
    {
        [UiModifierTarget.FireProtection] = "base.parade.stat_elemental_protection_value_fire",
        [UiModifierTarget.IceProtection] = "base.parade.stat_elemental_protection_value_ice",
        [UiModifierTarget.EarthProtection] = "base.parade.stat_elemental_protection_value_earth",
    };

    readonly ParadeGroundPopupContext m_popupContext = new();

    [Authored] public Text m_armySizeLabel;
    [Authored] public Text m_armySizeText;
    [Authored] public SceneObject m_siegePhase;
    [Authored] public SceneObject m_mainPhase;
    [Authored] public UiArmyStat[] m_stats = [];
    [Authored] public UiRatioBar m_rpsRatios;
    [Authored] public UiButton m_mainPhaseTooltipButton;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        // Has to come before the first read below, or the view would draw the old numbers.
        if ((updateType & CHANGES) != 0) ViewModel.RecalculateStats();
        bool isSiege = ViewModel.TabType == ParadeGroundTabType.Siege;
        m_siegePhase.SetActive(isSiege);
        m_mainPhase.SetActive(!isSiege);
        m_armySizeLabel.Value = UiTextTools.Localize(isSiege ? LOCA_DEFENDING_FORTIFICATION_SIZE : LOCA_DEFENDING_ARMY_SIZE);
        m_armySizeText.Value = UiTextTools.FormatTroopAmount(isSiege ? ViewModel.GetFortificationCount() : ViewModel.GetTroopCount());
        m_rpsRatios.SceneObject.SetActive(ViewModel.GetTroopCount() > 0);
        m_rpsRatios.Set(ViewModel.GetRPSRatios(), ViewModel.GetRPSCounts());
        foreach (var stat in m_stats) Show(stat);
        base.UpdateContent(updateType);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // Each turn of the loop has its own `stat`, so each callback keeps the one it was made
        // for.
        foreach (var stat in m_stats) stat.m_button.SetClickCallback(_ => OnPopupButtonClick(stat));
        m_mainPhaseTooltipButton.SetClickCallback(OnMainPhaseTooltipClick);
        UpdateEventType(CHANGES);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        // Follows the base call, which subscribes to the view model, so that this view is notified
        // of the recalculation too.
        ViewModel.RecalculateStats();
    }

    static bool IsElementalTotal(UiArmyStat stat) => stat is { m_popupType: PopupType.TotalStats, m_target: UiModifierTarget.Invalid };
    /// <summary>
    /// Resolved at each call, because the element changes with the city's guardian.
    /// </summary>
    UiModifierTarget TargetOf(UiArmyStat stat) => IsElementalTotal(stat) ? ViewModel.GetGuardianElementalDamageModifierTarget() : stat.m_target;

    void Show(UiArmyStat stat)
    {
        if (IsElementalTotal(stat)) stat.m_picture.Sprite = UiGfx.GetElementalDamageSprite(ViewModel.GetGuardianElementalType());
        // A protection stat is styled by the best protection instead of its authored target, to
        // match the value that `FormatTroopElementalProtection` shows.
        stat.m_boostStyle.SetBoostTarget(stat.m_popupType == PopupType.ElementalProtection ? ViewModel.GetBestElementalProtectionModifier() : TargetOf(stat));
        stat.m_value.Value = stat.m_popupType switch
        {
            PopupType.TotalStats => UiTextTools.FormatAbsoluteStat(UiParadeGroundPopup.GetTotalStatByModifierTarget(ViewModel, TargetOf(stat), false)),
            PopupType.MaxFortifications => UiTextTools.FormatTroopAmount(ViewModel.GetMaxFortificationCount()),
            PopupType.ElementalProtection => FormatTroopElementalProtection(),
            _ => FormatRelativeBoost(stat.m_target),
        };
    }

    string FormatRelativeBoost(UiModifierTarget target) => UiTextTools.FormatModifierTargetRelativeBonus(ViewModel.GetModifierSum(target), target);

    string FormatTroopElementalProtection()
    {
        var best = ViewModel.GetBestElementalProtectionModifier();
        // Without a positive protection `best` is `Invalid`, which has no key here and a sum of 0,
        // so the bare bonus is shown.
        return s_protectionKeys.TryGetValue(best, out string? key) ? UiTextTools.Fill(key, FormatRelativeBoost(best)) : FormatRelativeBoost(best);
    }

    bool OnPopupButtonClick(UiArmyStat stat)
    {
        m_popupContext.Setup(stat.m_popupType, TargetOf(stat));
        OverlayStack?.Push(OverlayType.ParadeGroundPopup, m_popupContext);
        return true;
    }

    static bool OnMainPhaseTooltipClick(UiButton button)
    {
        OverlayStack?.Push(OverlayType.ParadeGroundMainPhase, null);
        return true;
    }
}
