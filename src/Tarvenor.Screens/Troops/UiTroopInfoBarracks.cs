/*
 * Turns a troop type and a slider amount into an order. SetTroopType stores the type, shares it
 * with the details view and the selection, and asks for a refresh. UpdateContent sets the slider
 * first and the offer last, because prices, restrictions and buttons depend on the amount; moving
 * the slider repeats only the offer. Both order buttons lead to Produce, which sends the order
 * through TroopOrders and returns to the list once it is done.
 */
using Tarvenor.Model.Troops;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Data.Troops;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Swipes;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Prices;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Troops;

/// <summary>The training page of one kind of troop or fortification:
/// the player picks an amount, sees its price, and starts a timed or an instant order.</summary>
public sealed class UiTroopInfoBarracks : UiServerDrivenView
{
    /// <summary>In the order of `m_costs`.</summary>
    internal static readonly UiResourceType[] PaidWith = [UiResourceType.Brick, UiResourceType.Food, UiResourceType.Gold];

    readonly List<STroopType> m_sortedTroopTypes = [];
    UiTroopId m_troopType;
    /// <summary>
    /// True from the choice of a troop until the next refresh, which moves the slider to the
    /// affordable amount once. Later refreshes, including the one each second, leave the player's
    /// own amount alone.
    /// </summary>
    bool m_suggestsAmount;

    [Inject] public TroopOrders Orders { get; set; }
    [Inject] public UiGoToBuildingSignal GoToBuildingSignal { get; set; }

    [Authored] public UiBarracks m_barracks;
    [Authored] public UiTroopInfo m_troopInfo;
    [Authored] public SceneObject m_productionPossible;
    [Authored] public AmountPart m_amountSlider;
    [Authored] public Text m_most;
    [Authored] public UiCost[] m_costs = [];
    [Authored] public SceneObject m_restrictionContainer;
    [Authored] public Text m_restriction;
    [Authored] public SceneObject m_buttonsContainer;
    [Authored] public UiBuyButton m_btBuy;
    [Authored] public UiBoostedButton m_btBuyBoosted;
    [Authored] public UiInstantButton m_btInstant;
    [Authored] public UiOpenInventoryButton m_inventoryButton;
    [Authored] public UiSpeedUpButton m_btnSpeedUpOtherTraining;
    [Authored] public UiButton m_btGoToTemple;
    [Authored] public UiButton m_btDestroy;
    [Authored] public Text m_btDestroyText;
    [Authored] public UiDestroyTroopsOverlay m_destoryTroopsOverlay;
    [Authored] public SwipeController m_swipeController;

    public bool IsBarracks => !UiBarracks.IsStronghold;
    int Amount => (int)m_amountSlider.Value;

    public UiTroopId GetTroopType() => m_troopType;

    /// <summary>
    /// The type is not compared with the old one, so opening the same troop again also brings back
    /// the suggested amount.
    /// </summary>
    public void SetTroopType(UiTroopId type)
    {
        m_troopType = type;
        m_suggestsAmount = true;
        m_troopInfo.SetTroopType(type);
        SelectionModel.SelectedTroopId = type;
        NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (m_troopType == UiTroopId.INVALID) return;
        SetSliderMaximum();
        if (m_suggestsAmount) m_amountSlider.SetSilently(Data.TroopDataProvider.GetAffordableCount(m_troopType));
        m_suggestsAmount = false;
        UpdateCaptions();
        UpdateOffer();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_amountSlider.Changed += _ => UpdateOffer();
        // Confirming the amount clicks the buy button instead of calling Produce, so both ways run
        // through the same button.
        m_amountSlider.ConfirmWith(() => m_btBuy.m_button.PerformClick());
        // A timed order passes a cost of 0, an instant one the total that its button reports at
        // the time of the click.
        m_btBuy.SetClickCallback(_ => Produce(0));
        m_btInstant.SetSuccessClickCallback(_ => Produce(m_btInstant.GetTotalCost()),
            () => UiTextTools.DescribeInstantTraining(m_troopType, Amount));
        m_btGoToTemple.SetClickCallback(OnBtnGoToTemple);
        m_btDestroy.SetClickCallback(OnBtDestroy);
        m_swipeController.m_onSwipeLeft = () => ShowNeighbour(1);
        m_swipeController.m_onSwipeRight = () => ShowNeighbour(-1);
        UpdateEventType(UiLogicEventType.ModifiersData | UiLogicEventType.TroopData | UiLogicEventType.DivinePowersData
            | UiLogicEventType.CityResources | UiLogicEventType.OneSecondUpdate);
    }

    protected override void RemoveListeners()
    {
        // The overlay belongs to the troop on this page, so it must not stay open when the page
        // goes.
        m_destoryTroopsOverlay.Close();
        base.RemoveListeners();
    }

    /// <summary>While another order runs, only an instant one is possible, and that may use the whole capacity.</summary>
    void SetSliderMaximum()
    {
        // Asks about a single troop, so the answer does not depend on where the slider stands.
        bool isBusy = Restriction(1, premium: false).HasFlag(UiTroopRestriction.TooManyTasksActive);
        int most = Data.TroopRestrictionProvider.GetPossibleTrainingCount(m_troopType, premium: isBusy);
        m_amountSlider.SetRange(1, most, Data.TroopDataProvider.GetAffordableCount(m_troopType));
        // The caption never shows a negative number: a count of -3 reads as 0.
        m_most.Value = UiTextTools.Fill("base.troops.at_most_x", UiTextTools.FormatTroopAmount(Math.Max(0, most)));
    }

    void UpdateCaptions()
    {
        m_btBuy.m_look.Caption!.Value = UiTextTools.Localize(IsBarracks ? "base.label.train" : "base.label.build");
        m_btInstant.m_look.Caption!.Value = UiTextTools.Localize(IsBarracks ? "base.troops.train_now" : "base.troops.build_now");
        m_btDestroyText.Value = UiTextTools.Localize(IsBarracks ? "base.ui.destroy_troops" : "base.ui.destroy_fortifications");
        m_btBuyBoosted.SetTargetType(IsBarracks ? UiModifierTarget.TrainSpeed : UiModifierTarget.FortificationBuildTime);
    }

    void UpdateOffer()
    {
        var restriction = Restriction(Amount, premium: false);
        // The same amount is checked twice, without and with premium, because a troop that cannot
        // be trained on a timer may still be open to an instant order. The rule turns both answers
        // into the set of controls to show.
        var shown = TrainingControlsRule.For(restriction, Restriction(Amount, premium: true));
        m_productionPossible.SetActive(shown.HasFlag(TrainingControls.Offer));
        // The buttons read what is missing from the state that the cost rows write, so the costs come first.
        if (shown.HasFlag(TrainingControls.Offer)) UpdateCosts();
        UpdateRestriction(restriction);
        UpdateButtons(shown);
        bool isBusy = restriction.HasFlag(UiTroopRestriction.TooManyTasksActive);
        // Dismissing is offered only while no other order blocks the building and at least one of
        // the kind stands in the city.
        m_btDestroy.SceneObject.SetActive(!isBusy && Data.TroopDataProvider.GetAmountInCity(m_troopType) > 0);
    }

    void UpdateCosts()
    {
        var troops = Data.TroopDataProvider;
        var cheaper = IsBarracks ? UiModifierTarget.TroopTrainCosts : UiModifierTarget.FortificationCosts;
        // Row and resource are paired by index: row 0 shows brick, row 1 food and row 2 gold. The
        // rows must not outnumber the entries of `PaidWith`, so a fourth row needs a fourth
        // resource there. Each row gets the price with modifiers as well as the base price.
        for (int i = 0; i < m_costs.Length; i++)
            m_costs[i].Set(PaidWith[i], cheaper, troops.GetCost(m_troopType, PaidWith[i], Amount), troops.GetBaseCost(m_troopType, PaidWith[i], Amount));
    }

    void UpdateRestriction(UiTroopRestriction restriction)
    {
        m_restrictionContainer.SetActive(restriction != UiTroopRestriction.None);
        // LockedBy gives null when no divine power is missing. The card shows its lock only for a
        // missing power, whereas the text below covers the other restrictions too.
        string power = Data.TroopRestrictionProvider.LockedBy(m_troopType) ?? "";
        m_troopInfo.m_troopCard.Locked = power != "";
        m_restriction.Value = UiTextTools.GetTroopRestrictionLong(restriction, m_troopType, !IsBarracks, power);
    }

    void UpdateButtons(TrainingControls shown)
    {
        m_buttonsContainer.SetActive(shown != TrainingControls.None);
        m_btInstant.SceneObject.SetActive(shown.HasFlag(TrainingControls.Offer));
        m_btBuy.SceneObject.SetActive(shown.HasFlag(TrainingControls.Train));
        m_inventoryButton.SceneObject.SetActive(shown.HasFlag(TrainingControls.GetResources));
        m_btnSpeedUpOtherTraining.SceneObject.SetActive(shown.HasFlag(TrainingControls.SpeedUpOther));
        m_btGoToTemple.SceneObject.SetActive(shown.HasFlag(TrainingControls.GoToTemple));

        m_btInstant.SetCost(m_troopType, Amount);
        m_btInstant.m_button.SetOrder(TroopOrders.KeyOf(m_troopType));
        m_btBuy.SetDuration(m_troopType, Amount);
        m_btBuy.m_button.SetOrder(TroopOrders.KeyOf(m_troopType));
        if (shown.HasFlag(TrainingControls.GetResources)) m_inventoryButton.UpdateResourceFromStateModel();
        // This button speeds up the order that occupies the building, so it takes the running type
        // and not the type of this page.
        var running = UiBarracks.TypeInProduction;
        m_btnSpeedUpOtherTraining.SetInventoryContext(UiInventoryContext.SpeedUpTrain, UiSelectionModel.INVALID_SLOT_ID, troopId: running);
        m_btnSpeedUpOtherTraining.SetTargetTime(Data.TroopProgressProvider.GetFinishedTime(running));
    }

    UiTroopRestriction Restriction(int amount, bool premium) => Data.TroopRestrictionProvider.GetTroopRestriction(m_troopType, amount, premium);

    bool Produce(int ankhCost)
    {
        // The player may swipe to another troop before the order is done. The copy lets the
        // callback notice this and leave the new page open; it returns to the list only if the
        // ordered troop is still on display.
        var type = m_troopType;
        var sound = IsBarracks ? GameSound.TrainingBegun : GameSound.BuildingBegun;
        return Orders.Train(type, Amount, ankhCost, done: WhileOpen(sound, () =>
        {
            if (m_troopType == type) m_barracks.SwitchToTroopList();
        }));
    }

    /// <summary>Selects the next or the previous troop of the building, and wraps around at both ends.</summary>
    void ShowNeighbour(int step)
    {
        UiTroopList.GetTypesOfSelectedBuilding(m_sortedTroopTypes, -1);
        // FindIndex gives -1 if the shown troop is not in the list, and the search then counts as
        // having found the first entry.
        int index = Math.Max(0, m_sortedTroopTypes.FindIndex(type => type.m_type == m_troopType));
        // Adding the count keeps the sum from going negative on a step back. With 5 troops, a step
        // of -1 from index 0 gives (0 - 1 + 5) % 5 = 4, and a step of 1 from index 4 gives 10 % 5
        // = 0.
        SetTroopType(m_sortedTroopTypes[(index + step + m_sortedTroopTypes.Count) % m_sortedTroopTypes.Count].m_type);
    }

    bool OnBtnGoToTemple(UiButton button)
    {
        // Without a locking power, or without a temple for its group, the click returns false and
        // leaves the selection as it was.
        if (Data.TroopRestrictionProvider.LockedBy(m_troopType) is not { } power) return false;
        var temple = UiEnumHelper.GetBuildingTypeForDivinePowerGroup(Data.DivinePowersDataProvider.GetGroup(power));
        if (temple == UiBuildingType.Invalid) return false;
        // The power is selected before the signal goes out, so whatever handles the signal already
        // finds it in the selection.
        SelectionModel.SelectedDivinePowerId = power;
        SelectionModel.HelperArrowDivinePowerId = power;
        GoToBuildingSignal.Dispatch(temple, UiActionButtonType.VisitBuilding);
        return true;
    }

    bool OnBtDestroy(UiButton button)
    {
        m_destoryTroopsOverlay.Open(m_troopType);
        return true;
    }
}
