/*
 * Drives the hospital panel from server events and from the choice of troops in the shared
 * UiHospitalViewModel. Opening it fills in an affordable choice; each UpdateContent then reads the
 * hospital's state, corrects the choice and redraws beds, running healing and, if there are
 * wounded, the choice with its prices. Changes of the choice come back through OnChoiceChanged,
 * which requests another update. Healing and cancelling go out through TroopOrders, and an
 * accepted healing empties the choice. Between updates, OnFrame moves just the progress bar.
 */
using Tarvenor.Model.Troops;
using Tarvenor.Rules;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Data.Troops;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Tooltips;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Prices;
using Tarvenor.Ui.Widgets.ProgressBars;

namespace Tarvenor.Ui.Screens.Hospitals;

/// <summary>The hospital panel: the wounded by tier, the price of healing the chosen ones, and the running healing.</summary>
public sealed class UiHospital : UiServerDrivenView
{
    const string BUTTON_LOCA_SELECT_ALL = "base.buildings.hospital_select_all";
    const string BUTTON_LOCA_SELECT_NONE = "base.buildings.hospital_select_none";
    const string LOCA_TOOLTIP_TITLE = "base.buildings.hospital_tooltip_title";
    const string LOCA_TOOLTIP_CONTENTS = "base.buildings.hospital_tooltip_contents";
    const string LOCA_EMPTY_HOSPITAL_HEADLINE = "base.buildings.hospital_noinjuredtroops_headline";
    const string LOCA_EMPTY_HOSPITAL_DESC = "base.buildings.hospital_noinjuredtroops_text";
    const string LOCA_FULL_HOSPITAL_HEADLINE = "base.buildings.hospital_full_headline";
    const string LOCA_FULL_HOSPITAL_DESC = "base.buildings.hospital_full_text";
    /// <summary>
    /// The events needed at all times. UpdateContent adds the one-second tick while there are
    /// wounded to heal.
    /// </summary>
    const UiLogicEventType CHANGES =
        UiLogicEventType.ModifiersData | UiLogicEventType.TroopData | UiLogicEventType.BuildingData | UiLogicEventType.CityResources;

    /// <summary>
    /// State from the latest GetHospitalState. It outlives the update because OnFrame reads it and
    /// the next UpdateContent compares with it.
    /// </summary>
    bool m_hasTroopsToHeal, m_hasTroopsInHealingProgress;

    [Inject] public TroopOrders Orders { get; set; }
    [Inject] public UiHospitalViewModel ViewModel { get; set; }

    [Authored] public UiButton m_infoButton;
    [Authored] public BarPart m_usedCapacity;
    [Authored] public SceneObject m_healingContainer;
    [Authored] public Text m_currentHealingAmountText;
    [Authored] public UiGenericProgressBar m_healingProgressBar;
    [Authored] public UiSpeedUpButton m_healingSpeedUpButton;
    [Authored] public UiButton m_healingCancelButton;
    [Authored] public SceneObject m_infoContainer;
    [Authored] public SceneObject m_emptyDecoration;
    [Authored] public Text m_infoTitle;
    [Authored] public Text m_infoDesc;
    [Authored] public SceneObject m_troopsContainer;
    [Authored] public Text m_selectedAmount;
    [Authored] public UiButton m_quickSelectionButton;
    [Authored] public Text m_quickSelectionText;
    [Authored] public UiCost m_foodCost;
    [Authored] public UiCost m_goldCost;
    [Authored] public UiInstantButton m_instantButton;
    [Authored] public UiBuyButton m_startHealingProcessButton;
    [Authored] public UiOpenInventoryButton m_openInventoryButton;
    [Authored] public SceneObject m_hintAlreadyHealing;

    static ITroopHospitalProvider Hospital => Data.TroopHospitalProvider;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        // Kept before GetHospitalState overwrites the field, so the update in which a healing
        // starts can be told from the later ones.
        bool wasHealing = m_hasTroopsInHealingProgress;
        Hospital.GetHospitalState(out m_hasTroopsToHeal, out m_hasTroopsInHealingProgress);
        // When a healing has just started, the old choice is dropped entirely. Otherwise a change
        // of troops or modifiers can leave too many chosen, and the choice is only reduced. Both
        // happen before anything is drawn, so amounts and prices below use the corrected choice.
        if (m_hasTroopsInHealingProgress && !wasHealing) ViewModel.RemoveAllTroops();
        else if ((updateType & (UiLogicEventType.TroopData | UiLogicEventType.ModifiersData)) != 0) ViewModel.ReduceTotalTroopsToFit();
        // Decided anew in each update, so the ticks end once no wounded are left.
        UpdateEventType(m_hasTroopsToHeal ? CHANGES | UiLogicEventType.OneSecondUpdate : CHANGES);

        UpdateBeds();
        UpdateHealing();
        m_troopsContainer.SetActive(m_hasTroopsToHeal);
        if (m_hasTroopsToHeal) UpdateChoice();
        base.UpdateContent(updateType);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        TooltipTrigger.AddTo(m_infoButton, () => ToolTip?.Open(LOCA_TOOLTIP_TITLE, LOCA_TOOLTIP_CONTENTS, null, null, localize: true));
        m_healingCancelButton.SetClickCallback(OnCancelClick);
        m_quickSelectionButton.SetClickCallback(OnQuickSelectionClick);
        // A cost of 0 orders the normal healing that takes time; the instant button sends its
        // total cost instead. Both share SendHeal and its check for an empty choice.
        m_startHealingProcessButton.SetClickCallback(_ => SendHeal(0));
        m_instantButton.SetSuccessClickCallback(_ => SendHeal(m_instantButton.GetTotalCost()),
            () => UiTextTools.DescribeInstantHealing((int)ViewModel.GetCurrentTotalTroopAmount()));
        m_startHealingProcessButton.m_button.SetOrder(TroopOrders.HealingKey);
        m_instantButton.m_button.SetOrder(TroopOrders.HealingKey);
        m_healingCancelButton.SetOrder(TroopOrders.HealingKey);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        // Reads the state before the first update. A healing that is already running when the
        // panel opens then does not look like a new one, and the choice filled in below is not
        // thrown away.
        Hospital.GetHospitalState(out m_hasTroopsToHeal, out m_hasTroopsInHealingProgress);
        // Filled before subscribing, so this first choice does not itself call OnChoiceChanged.
        ViewModel.FillInitialAffordableSetup();
        ViewModel.OnDataChanged += OnChoiceChanged;
    }

    protected override void RemoveListeners()
    {
        ViewModel.OnDataChanged -= OnChoiceChanged;
        base.RemoveListeners();
    }

    protected override void OnFrame()
    {
        // Time passes without any event, so a running healing is redrawn in each frame.
        if (m_hasTroopsInHealingProgress) UpdateHealingProgressBar();
    }

    void OnChoiceChanged() => NotifyDirty();

    void UpdateBeds()
    {
        int used = Hospital.GetUsedCapacity(), capacity = ViewModel.GetCapacity();
        // Also true above the limit: 120 used of 100 counts as full, for instance after the
        // capacity has dropped.
        bool isFull = used >= capacity;
        m_usedCapacity.Value = Share.Of(used, capacity);
        m_usedCapacity.Color = isFull ? Theme.Negative : Theme.Turquoise400;
        m_usedCapacity.Caption!.Value = UiTextTools.Fill("base.troops.x_of_y_beds",
            UiTextTools.FormatTroopAmount(used), UiTextTools.FormatTroopAmount(capacity));
        // "Everyone is well" would contradict a running healing.
        m_infoContainer.SetActive(!m_hasTroopsToHeal && (isFull || !m_hasTroopsInHealingProgress));
        // The picture belongs to the message that nobody is wounded, so a full hospital shows its
        // headline and text without it.
        m_emptyDecoration.SetActive(!isFull);
        m_infoTitle.Value = UiTextTools.Localize(isFull ? LOCA_FULL_HOSPITAL_HEADLINE : LOCA_EMPTY_HOSPITAL_HEADLINE);
        m_infoDesc.Value = UiTextTools.Localize(isFull ? LOCA_FULL_HOSPITAL_DESC : LOCA_EMPTY_HOSPITAL_DESC);
    }

    void UpdateHealing()
    {
        m_healingContainer.SetActive(m_hasTroopsInHealingProgress);
        // Without a healing there is no amount or finishing time to show, and the container is
        // already hidden.
        if (!m_hasTroopsInHealingProgress) return;
        m_currentHealingAmountText.Value = UiTextTools.FormatHealingTroops(Hospital.GetTotalTroopAmountHealing());
        m_healingSpeedUpButton.SetInventoryContext(UiInventoryContext.SpeedUpHeal, UiSelectionModel.INVALID_SLOT_ID);
        m_healingSpeedUpButton.SetTargetTime(Hospital.GetHealingFinishedTime());
        // Draws the bar in the same update, so it does not appear with an old value until the next
        // frame.
        UpdateHealingProgressBar();
    }

    void UpdateHealingProgressBar() => m_healingProgressBar.ShowWork(Hospital.GetRemainingHealingTime(), Hospital.GetHealingProgress());

    /// <summary>The buttons read what is missing from the state that the cost rows write, so the costs come first.</summary>
    void UpdateChoice()
    {
        // One chosen troop is enough to enable both healing buttons and to turn the quick
        // selection into "none".
        bool hasChoice = ViewModel.HasAnyTroop();
        m_selectedAmount.Value = UiTextTools.Fill("base.troops.x_of_y_chosen",
            UiTextTools.FormatTroopAmount(ViewModel.GetCurrentTotalTroopAmount()), UiTextTools.FormatTroopAmount(Hospital.GetTotalTroopAmountInHospital()));
        m_quickSelectionText.Value = UiTextTools.Localize(hasChoice ? BUTTON_LOCA_SELECT_NONE : BUTTON_LOCA_SELECT_ALL);
        m_foodCost.Set(UiResourceType.Food, UiModifierTarget.HealCosts, ViewModel.GetTotalHealingFoodCost(), 0);
        m_goldCost.Set(UiResourceType.Gold, UiModifierTarget.HealCosts, ViewModel.GetTotalHealingGoldCost(), 0);

        // Both resources must suffice. With enough food but too little gold, the start button
        // gives way to the one that leads to the inventory.
        bool isAffordable = Data.StateModel.IsAffordable(UiResourceType.Food) && Data.StateModel.IsAffordable(UiResourceType.Gold);
        m_hintAlreadyHealing.SetActive(m_hasTroopsInHealingProgress);
        m_startHealingProcessButton.SceneObject.SetActive(isAffordable && !m_hasTroopsInHealingProgress);
        m_startHealingProcessButton.SetDuration(ViewModel.GetTotalHealingTime());
        m_startHealingProcessButton.m_button.SetEnabled(hasChoice);
        m_openInventoryButton.SceneObject.SetActive(!isAffordable && !m_hasTroopsInHealingProgress);
        if (!isAffordable) m_openInventoryButton.UpdateResourceFromStateModel();
        // The price includes the required resources, so this button does not depend on
        // isAffordable. It also stays enabled during a running healing, as long as something is
        // chosen.
        m_instantButton.SetCost(0, ViewModel.GetTotalHealingTime(), includeRequiredResources: true);
        m_instantButton.m_button.SetEnabled(hasChoice);
    }

    /// <summary>
    /// An empty choice returns false and sends nothing. The choice is not cleared here but in
    /// OnHealAccepted, so it is still there if the order is not accepted.
    /// </summary>
    bool SendHeal(int ankhCost) => ViewModel.HasAnyTroop() && Orders.Heal(ViewModel.GetAllTroops(), ankhCost, done: OnHealAccepted);

    void OnHealAccepted()
    {
        GameSounds.Play(GameSound.HealingBegun);
        ViewModel.RemoveAllTroops();
    }

    bool OnQuickSelectionClick(UiButton button)
    {
        // Even a partial choice is cleared: with 30 of 100 chosen, the first click leaves none and
        // the second takes all. This must match the caption that UpdateChoice sets.
        if (ViewModel.HasAnyTroop()) ViewModel.RemoveAllTroops();
        else ViewModel.FillWithAllTroops();
        return true;
    }

    bool OnCancelClick(UiButton button)
    {
        // The amount is checked on confirmation, not when the dialog opens, because the healing
        // can finish in between. Then no order is sent.
        MessageBox?.ShowDialog("base.ui.confirm_canceltroopheal_headline", "base.ui.confirm_cancetroopheal_message",
            _ => Hospital.GetTotalTroopAmountHealing() > 0 && Orders.CancelHealing(), null, negative: true);
        return true;
    }
}
