/*
 * Draws one row of the apostate list and starts a rally from it. The list fills the row through
 * SetApostate. Filling, a change of selection and new rally or player data all lead to
 * ShowDetails, which redraws the row from the current selection and the data providers. A click on
 * the attack button goes through OnAttack, which stores the target in SelectionModel and then
 * dispatches the signal for setting up the army.
 */
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.MapCards;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Prices;
using Tarvenor.Ui.Widgets.Troops;

namespace Tarvenor.Ui.Screens.Dungeons;

/// <summary>One apostate. The selected row expands to show his army, his loot, and the button that starts a rally against him.</summary>
public sealed class UiDungeonDetailsListEntry : UiListEntry
{
    /// <summary>
    /// Kept between calls, so that a redraw needs no new dictionary.
    /// </summary>
    readonly Dictionary<UiTroopId, int> m_troopBuffer = [];

    [Authored] public RowPart m_row;
    [Authored] public UiApostateHeaderBase m_apostateHeaderBase;
    [Authored] public Text m_troopsAmountText;
    [Authored] public Image m_arrow;
    [Authored] public SceneObject m_detailsContainer, m_hintOtherRallyAttackContainer, m_attackButtonContainer;
    [Authored] public UiRallyArmy m_apostateArmy;
    [Authored] public UiPossibleLootList m_possibleLootList;
    [Authored] public UiButton m_attackButton;

    [Inject] public UiSetupArmySignal SetupArmySignal { get; set; }

    /// <summary>
    /// -1 stands for no apostate. The list uses the same value when nothing is selected.
    /// </summary>
    public long ApostateId { get; private set; } = -1;

    static IDungeonDataProvider Dungeons => Data.DungeonDataProvider;

    public void SetApostate(ApostateData apostate, int troops)
    {
        ApostateId = apostate.Id;
        m_apostateHeaderBase.SetData(apostate.Name, apostate.Level, apostate.Icon);
        m_troopsAmountText.Value = UiTextTools.FormatResourceValue(troops);
        ShowDetails();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        ShowDetails();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // Toggles the row: a click on the open row selects index -1, which closes it, and a click
        // on a closed one selects its own index.
        m_apostateHeaderBase.InfoButton.SetClickCallback(_ => List.SetSelectedEntry(Selected ? -1 : Index, notify: true));
        m_attackButton.SetClickCallback(OnAttack);
        UpdateEventType(UiLogicEventType.RallyData | UiLogicEventType.PlayerData);         // who leaves his alliance loses its rallies
    }

    protected override void OnSelectedStateChanged(bool selected) => ShowDetails();

    void ShowDetails()
    {
        m_row.Chosen = Selected;
        m_arrow.Sprite = Art.Of(Selected ? Sign.Down : Sign.Next);
        m_detailsContainer.SetActive(Selected);
        // A closed row skips the lookups below. Its details may be out of date while hidden, but
        // selecting it comes through here again and refreshes them.
        if (!Selected) return;

        // The hint and the attack button exclude each other: a rally against this apostate in this
        // dungeon shows the hint, otherwise the button appears.
        bool hasRally = Data.RallyInfoDataProvider.ExistsRally(Dungeons.GetId(), ApostateId);
        m_hintOtherRallyAttackContainer.SetActive(hasRally);
        m_attackButtonContainer.SetActive(!hasRally);
        // A negative cost is shown as 0, the same limit that the list applies to the required
        // stamina.
        UiPriceTag.Show(m_attackButton.Get<ButtonPart>()!, UiResourceType.Stamina, Math.Max(0, Dungeons.GetStaminaCost(ApostateId)));
        m_possibleLootList.ApostateId = ApostateId;
        Dungeons.GetTroopData(ApostateId, m_troopBuffer);
        Dungeons.GetGuardianData(ApostateId, out string guardian, out int evolution, out int level);
        m_apostateArmy.Initialize(m_troopBuffer, isEnemy: true, guardian, level, evolution);
        m_apostateArmy.Collapse(false, force: false);
    }

    /// <summary>
    /// The first check that fails shows its message and ends the attempt, so the player sees one
    /// reason at a time. The stamina check names no amount: it relies on the required amount that
    /// the list puts into StateModel when the selection changes. The result is true only if the
    /// setup was started.
    /// </summary>
    bool OnAttack(UiButton button)
    {
        if (!Data.PlayerDataProvider.InAlliance()) MessageBoxTools.ShowAllianceMembershipRequired();
        else if (!Data.WmMarchDataProvider.IsValidMarchDistance(SelectionModel.SelectedMapPosition)) MessageBoxTools.ShowOutOfMarchRange();
        else if (!Data.StateModel.IsAffordable(UiResourceType.Stamina)) MessageBoxTools.ShowMissingStamina();
        else
        {
            // The target has to be stored before the signal goes out, because the signal carries
            // no data about it.
            SelectionModel.SelectNewRally(WmEntityType.Dungeon, Dungeons.GetId(), ApostateId);
            SetupArmySignal.Dispatch();
            return true;
        }
        return false;
    }
}
