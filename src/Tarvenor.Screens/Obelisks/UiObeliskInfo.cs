/*
 * Redraws the obelisk panel from the data providers on the update events registered in
 * OnFirstFrame, and turns presses on the action bar into shield, inventory and teleport steps.
 * Presses arrive through the ExecuteAction signal; OnExecuteAction stops shield actions that have
 * an obstacle and leaves energy checks and confirmations to ObeliskUtils. UpdateContent reads the
 * values afresh, so the panel keeps no copy of the shield or energy state. Two effects last beyond
 * a redraw, the looping sound and the energy requirement in StateModel, and RemoveListeners ends
 * both.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Model.Cities;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Actions;
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Obelisks;

/// <summary>The obelisk's panel: the shield and its remaining time, the energy, and the actions that spend it.</summary>
public sealed class UiObeliskInfo : UiServerDrivenView
{
    /// <summary>Below this, the remaining time is shown as a warning.</summary>
    public const int WarningRemainingTimeInSeconds = 9000;

    [Inject] public UiExecuteBottomBarActionSignal ExecuteAction { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public ObeliskUtils ObeliskUtils { get; set; }
    [Inject] public UiOpenInventorySignal OpenInventorySignal { get; set; }

    [Authored] public UiDialog m_dialog;
    /// <summary>Level and description. Hidden on the world map.</summary>
    [Authored] public SceneObject m_buildingInfo;
    [Authored] public Text m_level, m_energyRecoverState;
    [Authored] public BannerPart m_status;
    [Authored] public BarPart m_progressBar;
    [Authored] public StatPart m_shieldTotalTime, m_shieldCost;
    [Authored] public UiButton m_btShowModifierlist, m_btDrop;
    [Authored] public UiOverlayActionBar m_actionBar;
    /// <summary>
    /// Starts empty, so the loop in OnExecuteAction also works when no area is assigned.
    /// </summary>
    [Authored] public UiShieldObstacleArea[] m_shieldObstacleAreas = [];
    /// <summary>A sound that loops while the shield is up.</summary>
    [Authored] public SoundSource m_shieldActive;

    static IObeliskDataProvider Obelisk => Data.ObeliskDataProvider;

    /// <summary>
    /// The result can be null, so a caller has to allow for a missing button.
    /// </summary>
    public UiActionButton? GetShieldButton() => m_actionBar.GetActionButton(UiActionButtonType.UseShield);

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_buildingInfo.SetActive(!ApplicationModel.OnMap);
        m_btShowModifierlist.SceneObject.SetActive(!ApplicationModel.OnMap);
        m_level.Value = UiTextTools.Fill("base.label.level_x", Data.BuildingDataProvider.GetCurrentMandatoryBuildingLevel(UiBuildingType.Obelisk));
        UpdateShield();
        UpdateEnergy();
        // The same test guards the shield actions in OnExecuteAction, so both buttons are grey in
        // just the state in which a press only highlights the obstacles. Teleport has a test of
        // its own, which looks at marches and not at captives.
        m_actionBar.GreyOutAction(UiActionButtonType.UseShield, ObeliskUtils.HasAnyShieldObstacles());
        m_actionBar.GreyOutAction(UiActionButtonType.InventoryFilterPeaceShields, ObeliskUtils.HasAnyShieldObstacles());
        m_actionBar.GreyOutAction(UiActionButtonType.UseTeleport, ObeliskUtils.HasAnyTeleportObstacles());
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_dialog.NeverLeadsBack = true;
        m_dialog.EnableBackButton(OnBtClose, useBackImage: false);
        m_btShowModifierlist.SetClickCallback(LevelList.Open);
        m_btDrop.SetClickCallback(OnBtDrop);
        m_btDrop.SetOrder(ShieldOrders.Key);
        // The one-second event keeps the remaining times counting down. The guardian and march
        // events matter for the greyed actions, which depend on captives and marches.
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.CityResources | UiLogicEventType.BuildingData
            | UiLogicEventType.GuardianData | UiLogicEventType.ExtendedMarchData | UiLogicEventType.PlayerCity);
    }

    protected override void AddListeners() => ExecuteAction.AddListener(OnExecuteAction);

    /// <summary>
    /// Undoes what the updates leave running: the loop started in UpdateShield, and the energy
    /// requirement set in UpdateEnergy, where zero also stands for nothing required.
    /// </summary>
    protected override void RemoveListeners()
    {
        ExecuteAction.RemoveListener(OnExecuteAction);
        m_shieldActive.Stop();
        Data.StateModel.SetRequiredResource(UiResourceType.Energy, 0);
    }

    void UpdateShield()
    {
        int left = Obelisk.GetShieldDurationInSec();
        bool isActive = left > 0;
        // No shield and a shield about to end share the warning colour: 0 and 8999 seconds give
        // Theme.Warning, 9000 gives turquoise.
        var color = !isActive || left < WarningRemainingTimeInSeconds ? Theme.Warning : Theme.Turquoise400;
        string detail = isActive ? UiTextTools.Fill("base.obelisk.ends_in", Time(left)) : Localize("unshielded_hint");
        m_status.Show(isActive ? "action/m_useShield" : "symbol/warning", color, Localize(isActive ? "SHIELD_ON" : "SHIELD_OFF"), detail);
        m_btDrop.SceneObject.SetActive(isActive);
        // The duration a new shield would have, which DoShield also compares with the time left,
        // and not the remaining time itself.
        m_shieldTotalTime.Show(ObeliskShieldWarning.Format(Obelisk.GetTotalShieldDurationInSec()));

        m_shieldActive.Clip ??= GameSounds.Clip(GameSound.ShieldHum);
        // This runs every second, so IsPlaying is checked to avoid calling Play again on a loop
        // that is already running.
        if (!isActive) m_shieldActive.Stop();
        else if (!m_shieldActive.IsPlaying) m_shieldActive.Play();
    }

    void UpdateEnergy()
    {
        int energy = (int)Obelisk.GetAvailableEnergy(), capacity = Obelisk.GetEnergyCapacity();
        bool isReady = Obelisk.IsReadyForShielding();
        // The requirement is the whole cost of a shield, not the part still missing, and drops to
        // zero once the obelisk is ready.
        Data.StateModel.SetRequiredResource(UiResourceType.Energy, isReady ? 0 : Obelisk.GetShieldCost());
        m_progressBar.Value = Rules.Share.Of(energy, capacity);
        m_progressBar.Caption!.Value = UiTextTools.FormatXofY(energy, capacity);
        m_shieldCost.Show(UiTextTools.FormatResourceValue(Obelisk.GetShieldCost()));
        m_shieldCost.Value.Color = isReady ? Theme.Sand100 : Theme.Negative;
        // The order matters: a full store is reported as full even if recovery is paused.
        // GetReadyInSec gives int.MaxValue when there is no end in sight, which must be caught
        // before Time would format it as a real duration.
        m_energyRecoverState.Value = energy >= capacity ? Localize("energy_full")
            : Obelisk.GetReadyInSec() == int.MaxValue ? Localize("energy_paused")
            : UiTextTools.Fill("base.obelisk.full_in", Time(Obelisk.GetReadyInSec()));
    }

    /// <summary>
    /// Actions without a case here pass through without effect.
    /// </summary>
    void OnExecuteAction(UiActionButtonType action)
    {
        if (action == UiActionButtonType.UseShield) ObeliskUtils.Log("Button 'Use Shield'");
        if (action == UiActionButtonType.InventoryFilterPeaceShields) ObeliskUtils.Log("Button 'Inventory' pressed");
        switch (action)
        {
            // The guard covers both actions and must stand before their plain cases, because the
            // switch takes the first case that matches. With a captive guardian, UseShield ends
            // here; without obstacles it goes on to DoShield.
            case UiActionButtonType.UseShield or UiActionButtonType.InventoryFilterPeaceShields when ObeliskUtils.HasAnyShieldObstacles():
                ObeliskUtils.Log("has shield obstacles after button press, therefore do nothing");
                // No choice among the areas is needed, since Highlight does nothing where the
                // animator's object is inactive.
                foreach (var area in m_shieldObstacleAreas) area.Highlight();
                break;
            case UiActionButtonType.UseShield:
                ObeliskUtils.DoShield();
                break;
            case UiActionButtonType.InventoryFilterPeaceShields:
                ObeliskUtils.Log("open inventory");
                // No resource is being asked for, hence Invalid and an amount of zero;
                // ObeliskUtils.OfferEnergy passes Energy and the cost instead.
                OpenInventorySignal.Dispatch(UiInventoryContext.ShieldUp, UiResourceType.Invalid, true, 0);
                break;
            case UiActionButtonType.UseTeleport:
                ObeliskUtils.DoTeleport();
                break;
        }
    }

    /// <summary>
    /// Returns true whatever the player answers; the order to drop the shield is sent only from the
    /// confirmation in DoDropShield.
    /// </summary>
    bool OnBtDrop(UiButton button)
    {
        ObeliskUtils.DoDropShield();
        return true;
    }

    /// <summary>Deselecting the building closes the panel. On the world map none is selected.</summary>
    bool OnBtClose(UiButton button)
    {
        SelectionModel.Deselect();
        // False in the city, where the deselection above already closes the panel, and true on the
        // map, where there is no selection to do it.
        return ApplicationModel.OnMap;
    }

    /// <summary>
    /// Adds the prefix itself, so energy_full becomes base.obelisk.energy_full. The calls to
    /// UiTextTools.Fill bypass this helper and need the whole key.
    /// </summary>
    static string Localize(string key) => UiTextTools.Localize($"base.obelisk.{key}");
    static string Time(int seconds) => UiTextTools.FormatRemainingTime(seconds, twoParts: true);
}
